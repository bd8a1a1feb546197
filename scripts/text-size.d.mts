import type { UserConfig } from 'vite';

type LightningCSS = NonNullable<NonNullable<UserConfig['css']>['lightningcss']>;
export type Visitor = Extract<NonNullable<LightningCSS['visitor']>, { Declaration?: unknown }>;
/** By property, what becomes of it in style sheets. */
export type Properties = Extract<NonNullable<Visitor['Declaration']>, object>;

export const followTextSize: Properties;
