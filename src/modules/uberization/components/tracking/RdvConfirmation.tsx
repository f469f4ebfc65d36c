import { Button, Icon, IconColor, IconName, IconSize, Text, Title } from '@/design/app';

import { t } from '../../wording.fr';

interface RdvConfirmationProps {
  decision: 'keep' | 'report';
  onButtonClicked: () => void;
}

/** The vendor has accepted the customer's decision. */
export function RdvConfirmation({ decision, onButtonClicked }: RdvConfirmationProps) {
  const texts = `modules.uberization.late.${decision}`;
  return (
    <>
      <Icon
        name={IconName.CHECK_CIRCLE}
        color={IconColor.SUCCESS}
        size={IconSize.LARGE}
        align="ALIGNED_CENTER"
      />
      <Title level="THREE" typo="has-text-centered">
        {t(`${texts}TitleConfirmation`)}
      </Title>
      <Text typo="has-text-centered">{t(`${texts}SubtitleConfirmation`)}</Text>
      <Button variant="CONVERSION" onClick={onButtonClicked}>
        {t(`${texts}BtnConfirmation`)}
      </Button>
    </>
  );
}
