import { Icon } from '../ui/icon';
import { ScreenHeader } from '../ui/screen-header';
import { phoneApps } from './features';
import { goBack } from './router/path';

/** Stands in for an app or a view that nobody has built yet. An app is known by its own mark. */
export function UnderConstruction({ title }: { title: string }) {
  const app = phoneApps().find(({ keys, row }) => row?.name === title || keys.includes(title));
  return (
    <div class="flex h-full flex-col bg-black">
      <ScreenHeader title={title} onBack={goBack} />
      <div class="flex flex-1 flex-col items-center justify-center gap-5 pb-24">
        {app && <img src={`assets/apps/${app.mark}.png`} alt="" width={96} height={96} />}
        <span class={`text-hype ${app ? 'text-[24px]' : 'text-[40px]'}`}>
          <Icon name="triangle-exclamation" />
        </span>
        <p class="px-edge text-center text-small font-semibold tracking-[0.2em] text-ink-3 uppercase">
          Under Construction
        </p>
      </div>
    </div>
  );
}
