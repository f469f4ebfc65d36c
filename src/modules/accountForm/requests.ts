import { getConfigParameter } from '@/core/config/appConfig';
import { ST } from '@/core/config/constants';
import { getUrl } from '@/core/config/urls';
import { createHttpClient } from '@/core/http/httpClient';
import type { HttpClient } from '@/core/http/httpClient';
import type { Answered } from '@/core/types/Answered';
import { isEmail } from '@/core/utils/texts';

export enum OTPRadioEnum {
  SMS = 'SMS',
  EMAIL = 'EMAIL',
}

export type Identity = Answered<{
  statut: boolean;
  messages: Answered<{ code: string }>[][];
  typeAction: string;
  typeSupportEnvoiOTP: string;
  coordonneesValidation: Answered<{ noTel: string; email: string }>[];
  _actions: Answered<{ regenererOtp: Answered<{ action: string }> }>;
}>;

/** If the operator knows the pair, it sends a one-time code. */
export async function identify(httpClient: HttpClient, id: string, name: string): Promise<Identity> {
  const { url } = getUrl({
    key: isEmail(id) ? 'creationCompteEmail' : 'creationCompteSms',
    data: { id: encodeURIComponent(id), name: encodeURIComponent(name.trim()) },
  });
  return (await httpClient.get<Identity>(url, { headers: { 'x-version': '2' } })).data;
}

const form = { 'content-type': 'application/x-www-form-urlencoded' };
/** Nothing that the shared client is told ever goes with a code. */
const plainClient = createHttpClient();

/** Trades a code for a token. Rejects when it is refused. */
export async function verifyOtp(identifier: string, code: string, isApiVerifOtpEnabled: boolean) {
  type Grant = Answered<{ access_token: string; tgt_id: string }> | null;
  const [id, otp] = [encodeURIComponent(identifier), encodeURIComponent(code)];
  const { data } = isApiVerifOtpEnabled
    ? await plainClient.post<Grant>(
        getUrl({ key: 'apiOtpVerif' }).url,
        `grant_type=otp&username=${id}&otp=${otp}`,
        {
          headers: form,
        },
      )
    : await plainClient.post<Grant>(getUrl({ key: 'otpVerif', data: { id, otp } }).url, '', {
        headers: { ...form, Authorization: `Basic ${getConfigParameter('otp_verif_basic_authorization')}` },
      });
  if (!data?.access_token) throw new Error('The response holds no token');
  return { accessToken: data.access_token, tgt_id: data.tgt_id ?? undefined };
}

/** The operator judged the code, as opposed to failing or being out of reach. */
export function isRefusal(error: unknown): boolean {
  const status = (error as { response?: { status?: number } } | null)?.response?.status ?? 0;
  return status >= 400 && status < 500;
}

export const resendOtp = (httpClient: HttpClient, regenererOtpAction: string, supportEnvoi: OTPRadioEnum) =>
  httpClient.get(getUrl({ key: 'regenererOtp', data: { regenererOtpAction, supportEnvoi } }).url, {
    headers: { 'x-source': ST.toUpperCase() },
  });
