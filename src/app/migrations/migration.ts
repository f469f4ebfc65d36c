import type { Migrations } from '@/core/session/MigrationStore';

import { migration13 } from './migration13';
import { migration24 } from './migration24';

/** What each version moves of the data that older ones stored. None needs the splash to stay. */
export const migration: Migrations = { ...migration13, ...migration24 };
