import { Button, Link } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { LoginScreens } from '@/navigation/routeNames';

import { AppConfigOveriderMenu, JsonMLValidatorMenu } from '../components/menuTiles';
import { Panel, RouteTile } from '../components/pieces';
import { ToolPage } from '../components/ToolPage';
import { useWhenSignedIn } from '../components/useWhenSignedIn';
import { DeveloperScreens } from '../DeveloperScreens';

/** The tools that choose a back end and sign in there, and the way to all others. */
export function LoginSection() {
  const whenSignedIn = useWhenSignedIn();
  return (
    <ToolPage>
      <RouteTile title="JDD - Connection" route={DeveloperScreens.JDD_CONNECTION} />
      <AppConfigOveriderMenu />
      <RouteTile title="Env Switcher" route={DeveloperScreens.ENV_SWITCHER_SCREEN} />
      <RouteTile title="Override Env" route={DeveloperScreens.OVERRIDE_ENVS_SCREEN} />
      <RouteTile title="Login as other" route={DeveloperScreens.LOGIN_AS_OTHER_SCREEN} />
      <RouteTile title="Login history" route={DeveloperScreens.LOGIN_HISTORY_SCREEN} />
      <JsonMLValidatorMenu />
      <RouteTile title="Developer Screen" route={LoginScreens.DEVELOPER_SCREEN} />
      <Panel>
        <Link onClick={() => navigate(DeveloperScreens.TESTING_MOBILE_NETWORK_SCREEN)}>
          TestingMobileNetwork
        </Link>
        <Button variant="SECONDARY" onClick={() => whenSignedIn(() => navigate('MobileNetwork'))}>
          Open real screen
        </Button>
      </Panel>
    </ToolPage>
  );
}
