import { partsOf } from '../../common/merch';
import type { GarmentSide, MerchItem } from '../../core/record/merch';
import { typeOf } from '../../data/merch-types';
import { CassetteArt } from './cassette-art';
import { CdArt } from './cd-art';
import { Garment } from './garment';
import type { ProductLook } from './look';
import { Bottle, Pack } from './pack';

interface ProductPictureProps {
  look: ProductLook;
  /** Only for garments. By default, the side with a design. */
  side?: GarmentSide;
}

/** A product as the store shows it. Products of older careers keep their old look. */
export function ProductPicture({ look, side }: ProductPictureProps) {
  const { type, mockupVersion = 0, isBundle } = look;
  const kind = typeOf(type)?.kind;
  if (isBundle) return <BundlePicture bundle={look} />;
  if (kind === 'record' || (kind !== 'apparel' && mockupVersion >= 3)) return <Pack look={look} />;
  return <SmallPicture look={look} side={side} />;
}

/** A simpler version for small places, such as bundles and lists. */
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

/** The products in a bundle that the store still has: two in front of each other, or up to four side by side. */
function BundlePicture({ bundle }: { bundle: ProductLook }) {
  const parts = partsOf(bundle).slice(0, 4);
  return (
    <div class="@container relative aspect-square w-full">
      {parts.length <= 2 ? (
        parts.map((part, place) => (
          <span key={part.id} class={`absolute w-[66%] ${place ? 'right-0 bottom-0' : 'top-0 left-0'}`}>
            <ProductPicture look={part} />
          </span>
        ))
      ) : (
        <Table parts={parts} />
      )}
      <b class="absolute inset-x-0 -bottom-[7%] large-text:bottom-0 mx-auto w-fit rounded-full bg-black/75 px-2 py-px bar-text text-[10px] text-white @max-[90px]:hidden">
        Bundle
      </b>
    </div>
  );
}

const Table = ({ parts }: { parts: readonly MerchItem[] }) => (
  <div class="grid h-full grid-cols-2 grid-rows-2 gap-[3%]">
    {parts.map((part) => (
      <span
        key={part.id}
        class="grid min-h-0 min-w-0 place-items-center overflow-hidden p-[3%] [&:nth-child(3):last-child]:col-span-2 [&:nth-child(3):last-child]:mx-auto [&:nth-child(3):last-child]:w-[49%]"
      >
        <SmallPicture look={part} />
      </span>
    ))}
  </div>
);
