import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { InputStatus } from '@/design/app';
import type { InputChange } from '@/design/app';

interface SignInField {
  onChange: (text: string) => void;
  /** A sign-in is under way. */
  isLoading: boolean;
}

/** What the fields of a sign-in share: they turn red after a failure, until the customer types again. */
export function useSignInField({ onChange, isLoading }: SignInField) {
  const { requestInfo, reset } = useAppFlow();
  const { isError } = requestInfo;
  return {
    isError,
    status: isError ? InputStatus.DANGER : InputStatus.DEFAULT,
    onChange({ inputValue }: InputChange) {
      onChange(inputValue);
      if (isError && !isLoading) reset();
    },
  };
}
