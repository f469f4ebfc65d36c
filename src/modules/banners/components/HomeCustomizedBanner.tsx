import { t } from '@/core/wording/t';
import { Container, nerioBackground, Spacer, SpacerSize, Title, View } from '@/design/app';

import { FollowedView } from './FollowedView';
import type { FollowedViewProps } from './FollowedView';

/** The frame of the banner at the foot of the home screen. */
export function HomeCustomizedBanner(banner: FollowedViewProps) {
  return (
    <View backgroundSrc={nerioBackground}>
      <Container>
        <Title level="FOUR" inverted>
          {t('common.isForYou')}
        </Title>
        <Spacer size={SpacerSize.THREE} />
        <FollowedView {...banner} />
      </Container>
    </View>
  );
}
