import { formatAmount } from '@/core/utils/money';
import { Button, Icon, IconName, IconSize, Text, TypographyBold } from '@/design/app';

import type { PackageInfo } from './getPackageInfo';
import { PromoCard } from './PromoCard';
import { t } from './wording.fr';

interface AddingPackageTemplateProps extends PackageInfo {
  /** What all discounts would come to. The gateway writes what is saved as a negative amount. */
  price: number | undefined;
  onCLick: () => void;
}

export function AddingPackageTemplate(props: AddingPackageTemplateProps) {
  const { title, description, iconName, buttonText, price, onCLick } = props;
  return (
    <PromoCard testId="addingPackage">
      <Icon name={iconName} size={IconSize.MEDIUM} align="ALIGNED_CENTER" />
      <Text level="ONE" typo={['has-text-centered', TypographyBold.TEXT_WEIGHT_SEMIBOLD]}>
        {title}
      </Text>
      {!!description && (
        <Text level="TWO" typo="has-text-centered">
          {description}
          {/* Without a simulation the amount is 0, which is no saving to promise. */}
          {!!price && (
            <Text level="TWO" typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
              {` ${t('common.solvantaHomeScreen.addPackage.withSolvanta.suffix', {
                price: formatAmount(Math.abs(price)),
              })}`}
            </Text>
          )}
        </Text>
      )}
      <Button variant="CONVERSION" iconName={IconName.PLUS} onClick={onCLick}>
        {buttonText}
      </Button>
    </PromoCard>
  );
}
