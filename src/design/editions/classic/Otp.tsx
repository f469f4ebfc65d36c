import { Otp as Shared, type OtpProps as SharedProps } from '../../components/Otp';
import { useFrozen } from '../../helpers/useFrozen';

interface OtpProps extends Omit<SharedProps, 'value' | 'length' | 'idle'> {
  /** A later one replaces what was typed, unless the field is disabled. */
  code?: string;
  codeSize?: number;
}

export function Otp({ code, codeSize, ...rest }: OtpProps) {
  return <Shared value={useFrozen(code, rest.disabled)} length={codeSize} idle="GREY" {...rest} />;
}

Otp.displayName = 'Otp';
