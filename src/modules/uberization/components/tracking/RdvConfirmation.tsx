import { Button, Icon, IconColor, IconName, IconSize, Text, Title } from '@/design/app';

import { t } from '../../wording.fr';

interface RdvConfirmationProps {
  /** Kept or postponed by the customer, or cancelled by somebody else. */
  decision: 'keep' | 'report' | 'cancel';
  /** The slot that a cancelled visit had, after a blank. */
  slot?: string;
  onButtonClicked: () => void;
}

/** How the visit stands after a decision. */
export function RdvConfirmation({ decision, slot = '', onButtonClicked }: RdvConfirmationProps) {
  const texts = `modules.uberization.late.${decision}`;
  const isCancelled = decision === 'cancel';
  return (
    <>
      <Icon
        name={isCancelled ? IconName.EXCLAMATION_CIRCLE : IconName.CHECK_CIRCLE}
        color={isCancelled ? IconColor.WARNING : IconColor.SUCCESS}
        size={IconSize.LARGE}
        align="ALIGNED_CENTER"
      />
      <Title isSpoken level="THREE" typo="has-text-centered">
        {t(`${texts}TitleConfirmation`)}
      </Title>
      <Text typo="has-text-centered">{t(`${texts}SubtitleConfirmation`, { slot })}</Text>
      <Button variant="CONVERSION" onClick={onButtonClicked}>
        {t(`${texts}BtnConfirmation`)}
      </Button>
    </>
  );
}
