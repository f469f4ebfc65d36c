import { useRoute } from '@react-navigation/native';

/** What the screen was opened with. The same record until somebody opens it with another one. */
export const useRouteParams = <Params extends object>(): Partial<Params> | undefined => useRoute().params;
