import { SpacerSize } from '../helpers/spacing';
import { Spacer } from './Spacer';
import { Text } from './Text';

export interface FieldCaptionProps {
  label?: string;
  /** An example of what to type; only shown with a label. */
  sample?: string;
  required?: boolean;
}

/** What stands above a field. */
export function FieldCaption({ label, sample, required }: FieldCaptionProps) {
  if (!label) return null;
  return (
    <>
      <Text typo="has-text-disabled">
        {label} {required && <Text typo="has-text-error">*</Text>}
      </Text>
      <Spacer size={SpacerSize.THREE} />
      {!!sample && (
        <>
          <Text level="THREE" typo="has-text-disabled">
            {sample}
          </Text>
          <Spacer size={SpacerSize.THREE} />
        </>
      )}
    </>
  );
}
