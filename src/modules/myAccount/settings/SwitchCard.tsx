import { Switch, Text } from '@/design/app';

import { Bold, Card, IconRow } from '../components/Card';

interface SwitchCardProps {
  icon: string;
  label: string;
  description: string;
  checked: boolean;
  disabled?: boolean;
  onChange: () => void;
  labelTestId?: string;
  descriptionTestId: string;
}

export function SwitchCard({
  icon,
  label,
  description,
  labelTestId,
  descriptionTestId,
  ...control
}: SwitchCardProps) {
  return (
    <Card>
      <IconRow icon={icon} end={<Switch aria-label={label} {...control} />}>
        <Bold testId={labelTestId}>{label}</Bold>
      </IconRow>
      <Text level="TWO" testId={descriptionTestId}>
        {description}
      </Text>
    </Card>
  );
}
