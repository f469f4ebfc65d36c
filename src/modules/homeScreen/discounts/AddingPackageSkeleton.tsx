import { Button, Icon, IconName, Text, Title, View } from '@/design/app';

import { PromoCard } from './PromoCard';

export const AddingPackageSkeleton = ({ fills }: { fills?: boolean }) => (
  <View aria-hidden flexable={!!fills}>
    <PromoCard testId="addingPackageSkeleton" fills={fills}>
      <View align="ALIGNED_CENTER">
        <Icon skeleton name={IconName.SUN_EURO} />
      </View>
      <Title skeleton level="THREE" typo="has-text-centered">
        {'*'.repeat(17)}
      </Title>
      <Text skeleton level="THREE" typo="has-text-centered">
        {'*'.repeat(34)}
      </Text>
      <Button disabled variant="CONVERSION" iconName={IconName.PLUS} />
    </PromoCard>
  </View>
);
