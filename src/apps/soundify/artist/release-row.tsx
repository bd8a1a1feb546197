import type { ComponentChildren } from 'preact';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import { follow } from '../way';
import type { Release } from './releases';

interface ReleaseRowProps {
  release: Release;
  /** Shown above the title. */
  label?: string;
  /** The kind of release and its date. */
  line: ComponentChildren;
  /** Shows a tick instead of an arrow, because the player has chosen this release. */
  isChosen?: boolean;
  /** Replaces opening the page of the release. */
  onClick?: () => void;
}

export const RELEASE_HEIGHT = 84;

export function ReleaseRow({ release, label, line, isChosen, onClick }: ReleaseRowProps) {
  const { title, coverArt } = release.work;
  return (
    <div class="relative flex h-full min-h-[84px] items-center gap-3 px-edge">
      <Cover src={coverArt} size={68} radius={4} />
      <RowText onClick={onClick ?? (() => follow(release.to))}>
        {label && <span class="block font-[620] text-[12px] text-ink-2">{label}</span>}
        <span dir="auto" class="block truncate font-[620] text-[16px] leading-[1.3]">
          {title}
        </span>
        <span class="block truncate text-ink-2 text-small">{line}</span>
      </RowText>
      {isChosen ? (
        <span class="text-(--app) text-[18px]">
          <Icon name="circle-check" />
          <span class="sr-only">Your pick</span>
        </span>
      ) : (
        !onClick && <Icon name="chevron-right" class="text-[12px] text-ink-3" />
      )}
    </div>
  );
}
