import { unknownReason } from '@/components/ineligibility/codes';
import { isRecord } from '@/core/persistence/readRecord';

const isText = (value: unknown): value is string => typeof value === 'string';
const isTextIfAny = (value: unknown) => value === undefined || isText(value);

/** A reason has a code and nothing else: more would belong to another version of the response. */
const isMessage = (value: unknown): boolean => {
  if (!isRecord(value)) return false;
  const { __typename, code, ...others } = value;
  return isText(code) && isTextIfAny(__typename) && Object.keys(others).length === 0;
};

interface Eligibility {
  consulterEligibiliteMaintenanceOffres: { eligible: boolean; messages?: { code: string }[] };
}

/** Whether a response says if a line's plan can be changed. */
export function isConsulterEligibiliteMaintenanceOffres(value: unknown): value is Eligibility {
  const answer = isRecord(value) ? value.consulterEligibiliteMaintenanceOffres : undefined;
  if (!isRecord(answer)) return false;
  const { __typename, eligible, messages } = answer;
  const areMessages = messages === undefined || (Array.isArray(messages) && messages.every(isMessage));
  return typeof eligible === 'boolean' && isTextIfAny(__typename) && areMessages;
}

/** Stands in for a response that doesn't say it, so that the customer reads why the plan can't be changed. */
export const unknownEligibility: Eligibility = {
  consulterEligibiliteMaintenanceOffres: { eligible: false, messages: [{ code: unknownReason }] },
};
