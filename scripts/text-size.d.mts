import type { UserConfig } from 'vite';

type LightningCSS = NonNullable<NonNullable<UserConfig['css']>['lightningcss']>;

export const followTextSize: NonNullable<LightningCSS['visitor']>;
