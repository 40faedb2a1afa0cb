import { addressOf, groundOf, usePlaceholder, type PictureProps } from './picture-source';

/** The browser's own picture: fetched when it comes near, and kept by the browser. */
export function Picture(props: PictureProps) {
  const { label = '', fit = 'contain', keeps, onLoad } = props;
  const { shown, onError } = usePlaceholder(props);
  const address = addressOf(shown);
  if (!address) return null;
  return (
    <img
      // A new picture gets a new element: else the previous one would show until it has loaded.
      key={address}
      src={String(address)}
      alt={label}
      loading="lazy"
      // Decoded later, some would stay white after a quick scroll.
      decoding="sync"
      draggable={false}
      onLoad={({ currentTarget: { style, naturalWidth: width, naturalHeight: height } }) => {
        style.background = 'none';
        onLoad?.({ width, height });
      }}
      onError={onError}
      style={{ ...place, objectFit: fit, objectPosition: keeps, background: groundOf(props) }}
    />
  );
}

const place = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;
