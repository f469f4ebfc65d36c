import { appFieldLook, type FieldLook } from '../helpers/fieldLook';
import { SpacerSize } from '../helpers/spacing';
import { Spacer } from './Spacer';
import { Text } from './Text';

export interface FieldCaptionProps {
  label?: string;
  /** An example of what to type; only shown with a label. */
  sample?: string;
  required?: boolean;
  look?: FieldLook;
}

/** What stands above a field. */
export function FieldCaption({ label, sample, required, look = appFieldLook }: FieldCaptionProps) {
  if (!label) return null;
  return (
    <>
      <Text typo={look.caption}>
        {label} {required && <Text typo="has-text-error">*</Text>}
      </Text>
      <Spacer size={SpacerSize.THREE} />
      {!!sample && (
        <>
          <Text level="THREE" typo={look.caption}>
            {sample}
          </Text>
          <Spacer size={SpacerSize.THREE} />
        </>
      )}
    </>
  );
}
