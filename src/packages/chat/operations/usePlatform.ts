import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { backButton } from '@/platform/backButton';

import { ScreenName } from '../model';
import { useNavigation } from '../providers';

/** The back key leads through the chat's own screens, and then out of it. */
export function usePlatform({ leaveChat }: { leaveChat?: () => void }): void {
  const { screenName, goBack } = useNavigation();
  const host = use(NavigationContext);
  const onPress = useEffectEvent(() => {
    // A link or a push has opened another screen above the chat: the press is that screen's.
    if (host && !host.isFocused()) return false;
    if (screenName === ScreenName.CONVERSATION) leaveChat?.();
    else goBack();
    return true;
  });
  useEffect(() => backButton.onPress(() => onPress()), []);
}
