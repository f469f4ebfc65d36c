/*
 * Draws one row of a settings box and carries out its action. `useAction` turns the content into a
 * press handler, which either the link here or the button of `ManageAndSetupHero` calls. The row
 * works out from its place whether a divider follows, and passes that to the hero form too.
 */
import type { UserRight } from '@/core/UserRight';
import { Alert, Divider, Link, StatusState, Text, TextLevels, TypographyBold, View } from '@/design/app';
import { navigateUnchecked } from '@/navigation/navigate';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { profilStatusCase } from '../models/profilStatusCase';
import { t } from '../wording.fr';
import { cardStyles } from './cardStyles';
import type { ManageAndSetupContent } from './ManageAndSetupContent';
import { ManageAndSetupHero } from './ManageAndSetupHero';

interface ManageAndSetupRowProps {
  content: ManageAndSetupContent;
  /** Its place in its group, from 0, and how many rows there are. */
  currentIndex: number;
  boxLength: number;
  /** What the signed-in person may do on the line. */
  profileRightStatus?: UserRight;
}

/**
 * Builds the handler without running it. A `locale` link goes to the navigator unchecked, so it
 * must name an existing screen; a `webview` link is opened as an address, and only then is
 * `onClose` passed on. With no `actionType`, a press does nothing.
 */
function useAction({ actionLink = '', actionType, actionWebviewTitle, onClose }: ManageAndSetupContent) {
  const openPage = useWebView();
  return () => {
    if (actionType === 'locale') navigateUnchecked(actionLink);
    if (actionType === 'webview') {
      void openPage({ params: { title: actionWebviewTitle, uri: actionLink }, onClose });
    }
  };
}

export function ManageAndSetupRow(props: ManageAndSetupRowProps) {
  const { content, currentIndex, boxLength, profileRightStatus = '' } = props;
  const act = useAction(content);
  // Separates rows without closing the group: of 3 rows, those at 0 and 1 get a divider and the
  // one at 2 gets false.
  const divider = currentIndex < boxLength - 1 && <Divider marginless />;
  // Comes after `useAction`, so that the hooks run in the same order for both forms.
  if (content.isHero) return <ManageAndSetupHero content={content} onClick={act} divider={divider} />;
  return (
    <>
      <View style={cardStyles.spread}>
        {!!content.title && (
          <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
            {content.title}
          </Text>
        )}
        {!!content.content && <Text level={TextLevels.TWO}>{content.content}</Text>}
        {content.infoHolder && (
          <Alert
            status={StatusState.INFO}
            title={t('modules.myLines.manageAndSetup.mobile.whoUseMyLine.notificationTitle')}
            description={profilStatusCase(profileRightStatus)}
          />
        )}
        {content.actionDisplay && <Link onClick={act}>{content.actionLabel}</Link>}
      </View>
      {divider && <View style={cardStyles.between}>{divider}</View>}
    </>
  );
}
