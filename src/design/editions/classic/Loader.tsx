import { Loader as Shared } from '../../components/Loader';
import { loaderLogoAnimationNoText } from '../../helpers/logoAnimations';
import { loaderLogoAnimation } from '../../helpers/titledLogoAnimation';

/** With any title, it is larger and bears the name. */
export const Loader = ({ title }: { title?: unknown }) =>
  title ? (
    <Shared animation={loaderLogoAnimation} size={120} />
  ) : (
    <Shared animation={loaderLogoAnimationNoText} />
  );

Loader.displayName = 'Loader';
