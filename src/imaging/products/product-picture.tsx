import { partsOf } from '../../common/bundle-parts';
import type { GarmentSide } from '../../core/record/merch';
import { typeOf } from '../../data/merch-types';
import { CassetteArt } from './cassette-art';
import { CdArt } from './cd-art';
import { Garment } from './garment';
import type { ProductLook } from './look';
import { Bottle, Pack } from './pack';

interface ProductPictureProps {
  look: ProductLook;
  /** Of a garment; by itself it is the one that has something on it. */
  side?: GarmentSide;
}

/** A product as the store shows it. Those of older careers keep the look that they were made with. */
export function ProductPicture({ look, side }: ProductPictureProps) {
  const { type, mockupVersion = 0, isBundle } = look;
  const kind = typeOf(type)?.kind;
  if (isBundle) return <BundlePicture bundle={look} />;
  if (kind === 'record' || (kind !== 'apparel' && mockupVersion >= 3)) return <Pack look={look} />;
  return <SmallPicture look={look} side={side} />;
}

/** The same for a small place: a corner of a bundle, a row of a stand. */
export function SmallPicture({ look, side }: ProductPictureProps) {
  switch (typeOf(look.type)?.kind) {
    case 'cd':
      return <CdArt look={look} />;
    case 'cassette':
      return <CassetteArt look={look} />;
    case 'record':
      return <Pack look={look} />;
    case 'fragrance':
      return (
        <svg aria-hidden="true" viewBox="0 0 100 100" class="block w-full">
          <path d="M0 0H100V100H0Z" fill="#ececeb" />
          <Bottle look={look} x={8} y={8} size={84} />
        </svg>
      );
    default:
      return <Garment look={look} side={side} />;
  }
}

/** What is in it, as far as the store still has it: two things side by side, or a table of four places. */
function BundlePicture({ bundle }: { bundle: ProductLook }) {
  const parts = partsOf(bundle).slice(0, 4);
  const places = parts.length <= 2 ? 2 : 4;
  return (
    <div class="relative grid aspect-square w-full grid-cols-2 gap-[3%]">
      {Array.from({ length: places }, (_, place) => {
        const part = parts[place];
        return (
          <span
            key={place}
            class={`grid min-h-0 min-w-0 place-items-center overflow-hidden rounded-[8%] p-[6%] ${part ? 'bg-white/60' : 'bg-black/15'}`}
          >
            {part && <SmallPicture look={part} />}
          </span>
        );
      })}
      <b class="absolute inset-x-0 bottom-[4%] mx-auto w-fit rounded-full bg-black/75 px-2 py-px text-[10px] text-white">
        Bundle
      </b>
    </div>
  );
}
