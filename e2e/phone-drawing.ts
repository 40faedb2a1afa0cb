// Runs inside the page: phone-screens.spec.ts bundles it.
import {
  Align,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
  type Node,
} from 'yoga-layout/load';

interface Values {
  [name: string]: unknown;
}

/** React's own record of a component or an element. */
interface Fiber {
  /**
   * The tag name for an element, null for the root and for plain text. Components have a function
   * or an object here, which may carry a `displayName`.
   */
  type: string | null | { displayName?: string };
  memoizedProps: Values;
  stateNode: unknown;
  child: Fiber | null;
  sibling: Fiber | null;
}

/** The component of React Native that has drawn an element. What else draws has no kind: pictures, web pages. */
interface Component {
  kind?: string;
  props: Values;
}

/**
 * One element with its node in the layout engine. `children` has the same order as the children of
 * `node`, so each result can be put back on its element.
 */
interface Box extends Component {
  element: HTMLElement;
  style: Values;
  node: Node;
  children: Box[];
}

const components = new WeakMap<object, Component>();
const componentOf = (element: Element) => components.get(element) ?? { props: {} };

/**
 * Goes down by recursion and sideways in a loop, and notes for each element what stands right
 * around it. `componentOf` has nothing to tell before this has run.
 */
function findComponents(fiber: Fiber | null, around: Component) {
  for (; fiber; fiber = fiber.sibling) {
    const { type, memoizedProps: props, stateNode, child } = fiber;
    const isElement = typeof type === 'string';
    if (isElement) components.set(stateNode as Element, around);
    const kind = isElement ? undefined : type?.displayName;
    const isOne = isElement || (kind && ['View', 'Text', 'TextInput'].includes(kind));
    // An element passes itself on without a kind, so only the outermost element of a component
    // gets its kind: in a View that draws a `div` with another `div` inside, the inner one has
    // none. Other components pass on what they were given.
    findComponents(child, isOne ? { kind, props } : around);
  }
}

/**
 * Later styles win: `[{ top: 1 }, [{ top: 2 }]]` gives `{ top: 2 }`. Null, undefined and false add
 * nothing.
 */
const flatten = (style: unknown): Values =>
  Array.isArray(style) ? Object.assign({}, ...style.map(flatten)) : { ...(style as object) };

const wordsOf: { [style: string]: [method: string, words: object] } = {
  alignContent: ['setAlignContent', Align],
  alignItems: ['setAlignItems', Align],
  alignSelf: ['setAlignSelf', Align],
  display: ['setDisplay', Display],
  flexDirection: ['setFlexDirection', FlexDirection],
  flexWrap: ['setFlexWrap', Wrap],
  justifyContent: ['setJustifyContent', Justify],
  overflow: ['setOverflow', Overflow],
  position: ['setPositionType', PositionType],
};
const capital = (name: string) => name && name[0].toUpperCase() + name.slice(1);
const edgeOf = (name: string) => Edge[(capital(name) || 'All') as keyof typeof Edge];

const edges = 'Left|Right|Top|Bottom|Start|End|Horizontal|Vertical';

/** Tells the layout engine one style, as React Native does. */
function setStyle(node: Node, name: string, given: unknown) {
  // `12px` becomes `12`, while `50%` and `auto` stay as they are.
  const value = typeof given === 'string' ? given.replace(/px$/, '') : given;
  const set = (method: string, ...values: unknown[]) =>
    (node as unknown as Record<string, (...values: unknown[]) => void>)[method](...values);

  // `marginTop` gives `margin` and `Top`, `borderLeftWidth` gives `border` and `Left`. Plain
  // `padding` has no edge, which `edgeOf` turns into `All`. Names such as `borderColor` do not
  // match and leave both undefined.
  const [, around, edge] =
    new RegExp(`^(margin|padding|border)(${edges})?(Width)?$`).exec(name) ?? [];
  if (name in wordsOf) {
    const [method, words] = wordsOf[name];
    // `flex-start` becomes `flexstart` and so finds `FlexStart`. A word that the engine lacks,
    // such as `fixed` for the position, is passed over.
    const wanted = String(value).replace('-', '');
    const word = Object.entries(words).find(([each]) => each.toLowerCase() === wanted);
    if (word) set(method, word[1]);
  } else if (name === 'overflowX' || name === 'overflowY') {
    if (value === 'auto' || value === 'scroll') node.setOverflow(Overflow.Scroll);
  } else if (around) {
    // `border` can also hold a shorthand such as `1px solid`, which is no width, so borders are
    // taken from numbers alone.
    if (around !== 'border' || typeof value === 'number')
      set(`set${capital(around)}`, edgeOf(edge ?? ''), value);
  } else if (/^(left|right|top|bottom|start|end|inset)$/.test(name)) {
    set('setPosition', edgeOf(name.replace('inset', '')), value);
  } else if (/^(row|column)?gap$/i.test(name)) {
    // `rowGap` gives `Row`, `columnGap` gives `Column`, and `gap` leaves an empty name, hence
    // `All`.
    const between = (capital(name.slice(0, -3)) || 'All') as keyof typeof Gutter;
    set('setGap', Gutter[between], value);
  } else if (name === 'aspectRatio') {
    const [width, height = 1] = String(value).split('/').map(Number);
    node.setAspectRatio(width / height);
  } else if (/^(flex(Grow|Shrink|Basis)?|(min|max)?(width|height))$/i.test(name)) {
    set(`set${capital(name)}`, value);
  }
}

/** The room that a text takes. Only the browser knows its letters. */
function measure(text: HTMLElement, width: number) {
  const room = document.querySelector<HTMLElement>('#room-for-texts')!;
  room.style.width = `${width}px`;
  const copy = room.appendChild(text.cloneNode(true)) as HTMLElement;
  const box = copy.getBoundingClientRect();
  copy.remove();
  // A long word can stick out of the room, but the engine never gets back more width than it
  // offered.
  return { width: Math.min(width, box.width), height: box.height };
}

/**
 * Builds the tree for the layout engine: the styles first, then a way to measure, or the boxes of
 * the children. It reads sizes from the browser, so it must run before `place` moves anything. The
 * caller frees the nodes.
 */
function boxOf(element: HTMLElement, create: () => Node): Box {
  const { kind, props } = componentOf(element);
  const box: Box = {
    element,
    kind,
    props,
    style: flatten(props.style),
    node: create(),
    children: [],
  };
  const { node, style, children } = box;
  // Pictures, web pages and the like keep the size that they have in the browser, and nothing
  // inside them is looked at.
  if (!kind) {
    const { width, height } = element.getBoundingClientRect();
    node.setWidth(width);
    node.setHeight(height);
    return box;
  }
  for (const [name, value] of Object.entries(style))
    if (value !== undefined && value !== null) setStyle(node, name, value);
  // A text is measured as a whole, with the texts inside it. It gets no child nodes, which Yoga
  // does not allow beside a measure function.
  if (kind === 'Text') {
    node.setOverflow(Overflow.Visible);
    // In the mode `Undefined` there is no limit and the given width is no usable number; 9999
    // leaves room for a long line.
    node.setMeasureFunc((width, mode) =>
      measure(element, mode === MeasureMode.Undefined ? 9999 : width),
    );
  } else if (kind === 'TextInput') {
    // The line height can be the word `normal`, which is no number; 20 then stands in.
    const height = parseFloat(getComputedStyle(element).lineHeight) || 20;
    node.setMeasureFunc((width, mode) => ({
      width: mode === MeasureMode.Undefined ? 0 : width,
      height,
    }));
  } else {
    for (const child of element.children as Iterable<Element> as Iterable<HTMLElement>) {
      // The picture of an Image, for example, fills it without being a box of its own.
      if (!componentOf(child).kind && getComputedStyle(child).position === 'absolute') continue;
      children.push(boxOf(child, create));
      node.insertChild(children.at(-1)!.node, children.length - 1);
    }
  }
  return box;
}

/** Whether a view sorts its children among themselves. In browsers every view does, on phones only these. */
function sortsChildren({ props, style }: Box) {
  const { pointerEvents = style.pointerEvents } = props;
  const { overflow = 'visible', overflowX = overflow, zIndex } = style;
  return (
    zIndex !== undefined ||
    overflowX !== 'visible' ||
    pointerEvents === 'none' ||
    props['aria-hidden'] === true ||
    props.collapsable === false ||
    // Whoever listens or has a name. What is pressed has a `tabIndex` in browsers.
    Object.keys(props).some((name) => /^(on(?!Layout)|id$|nativeID$|tabIndex$)/.test(name))
  );
}

/** Puts all boxes where the layout engine wants them. */
function place({ element, children }: Box) {
  for (const child of children) {
    const { left, top, width, height } = child.node.getComputedLayout();
    // The engine counts from the parent's outer edge, CSS from inside its border, so the border is
    // taken off: 10 with a border of 2 becomes 8. `!important` makes these values win over the
    // element's own, which stay in front of them.
    child.element.style.cssText += `;
      position: absolute !important; inset: auto !important; margin: 0 !important; aspect-ratio: auto !important;
      left: ${left - element.clientLeft}px !important; top: ${top - element.clientTop}px !important;
      width: ${width}px !important; height: ${height}px !important;
      min-width: 0 !important; min-height: 0 !important; max-width: none !important; max-height: none !important;`;
    // In the browser, `0` makes a view sort its children among themselves, while `auto` lets them
    // mix with those of its neighbours. A `zIndex` of the view's own is kept.
    if (child.kind === 'View' && child.style.zIndex === undefined)
      child.element.style.zIndex = sortsChildren(child) ? '0' : 'auto';
    place(child);
  }
}

const PICTURES = 'img, svg, canvas, video, input, textarea, iframe';
/**
 * Only words directly inside the element count, not those of its children. Type 3 is a text node.
 */
const isText = ({ childNodes }: Element) =>
  [...childNodes].some((node) => node.nodeType === 3 && node.textContent!.trim());
const isFilled = (element: Element) => {
  const { backgroundColor, backgroundImage } = getComputedStyle(element);
  return !backgroundColor.endsWith(', 0)') || backgroundImage !== 'none';
};

/** The place of what can be read or tapped. Letters may run out of their box. */
function placeOf(element: Element) {
  const letters = document.createRange();
  letters.selectNodeContents(element);
  return (isText(element) ? letters : element).getBoundingClientRect();
}

function isSeen(element: Element) {
  const { x, y, width, height } = placeOf(element);
  // Elements with `pointer-events: none` would be missing here, which is why `compare` switches
  // them on for all.
  const uppermost = document
    .elementsFromPoint(x + width / 2, y + height / 2)
    .find((each) => isText(each) || each.matches(PICTURES) || isFilled(each));
  // A middle point outside the window finds nothing, and `contains(null)` is false, so the element
  // counts as not seen.
  return element.contains(uppermost ?? null);
}

/** Where all these stand, and which of them are seen on the way down. */
function look(things: Element[]) {
  // Measured before any scrolling, so that the places of two calls can be compared.
  const places = things.map(placeOf);
  const scrolling = [...document.querySelectorAll('#root *')].filter(
    (each) =>
      each.scrollHeight > each.clientHeight && /auto|scroll/.test(getComputedStyle(each).overflowY),
  );
  const starts = scrolling.map(({ scrollTop }) => scrollTop);
  const seen = new Set<Element>();
  // Half a height per step lets what is covered at one stop come free at the next. The eighth look
  // is 3.5 heights below the start. With nothing to scroll, one look is enough.
  for (let page = 0; page < (scrolling.length ? 8 : 1); page += 1) {
    things.forEach((each) => !seen.has(each) && isSeen(each) && seen.add(each));
    scrolling.forEach((each) => (each.scrollTop += each.clientHeight / 2));
  }
  scrolling.forEach((each, at) => (each.scrollTop = starts[at]));
  return { places, seen };
}

/**
 * Draws the page as a phone of this width does, and tells what then stands elsewhere than in the browser, or is
 * hidden: the worst first. Afterwards, everything is as before.
 */
export async function compare(width: number) {
  const yoga = await loadYoga();
  const config = yoga.Config.create();
  config.setErrata(Errata.All);
  // Turns off the rounding to whole pixels, which would otherwise add to the differences.
  config.setPointScaleFactor(0);

  const frame = document.querySelector<HTMLElement>('#root')!;
  // React ends this name differently on each load of the page, so it is found by its beginning.
  const container = Object.entries(frame).find(([name]) => name.startsWith('__reactContainer$'))!;
  // React switches between two trees, and the fiber found here may belong to the older one.
  // `current` leads to the one on the screen.
  findComponents((container[1].stateNode as { current: Fiber }).current, { props: {} });
  const root = frame.firstElementChild as HTMLElement;
  const elements = [...root.querySelectorAll<HTMLElement>('*')];
  const styles = elements.map((element) => element.getAttribute('style'));

  // These rules come before the first look, so both looks see the same width and differ only by
  // what `place` does.
  const aids = document.body.appendChild(document.createElement('div'));
  aids.innerHTML = `<div id="room-for-texts"></div><style>
    #root { flex: none; width: ${width}px; }
    * { pointer-events: auto !important; text-rendering: geometricPrecision !important; }
    #room-for-texts { position: fixed; display: flex; align-items: flex-start; visibility: hidden; }
    #room-for-texts > * {
      position: static !important; flex: 0 1 auto !important; margin: 0 !important; padding: 0 !important;
      border: 0 !important; width: auto !important; height: auto !important; min-width: 0 !important;
      min-height: 0 !important; max-width: none !important; max-height: none !important;
    }</style>`;

  const things = elements.filter(
    (each) => isText(each) || each.matches(`${PICTURES}, [tabindex="0"]`),
  );
  const before = look(things);
  // The order counts: the boxes and texts are measured on the page as the browser has laid it out,
  // and only then does `place` change it.
  const page = boxOf(root, () => yoga.Node.create(config));
  page.node.calculateLayout(width, root.offsetHeight, Direction.LTR);
  place(page);
  // The nodes live in the memory of WebAssembly, which is not cleaned up by itself. Their results
  // are in the styles by now.
  page.node.freeRecursive();
  const after = look(things);

  aids.remove();
  elements.forEach((element, at) => element.setAttribute('style', styles[at] ?? ''));

  const faults = things.map((thing, at) => {
    const name = thing.ariaLabel || thing.textContent || thing.getAttribute('src') || thing.tagName;
    const tell = (weight: number, what: string) => ({
      weight,
      text: `${name.slice(-60)}: ${what}`,
    });
    // Only a loss is reported: what the browser did not show before is not called hidden.
    // `Infinity` outweighs any distance.
    if (before.seen.has(thing) && !after.seen.has(thing)) return tell(Infinity, 'hidden');
    const [old, now] = [before.places[at], after.places[at]];
    const sides = ['x', 'y', 'width', 'height'] as const;
    const [x, y, wider, higher] = sides.map((side) => Math.round(now[side] - old[side]));
    const most = Math.max(...[x, y, wider, higher].map(Math.abs));
    // One pixel is tolerated: a shift of 1.4 rounds to 1 and passes, one of 1.6 rounds to 2 and is
    // told.
    if (most > 1) return tell(most, `moved by ${x}, ${y} and larger by ${wider}, ${higher}`);
    // An iPhone gives no touches to what is as good as invisible.
    const isTapped = componentOf(thing).kind && thing.matches('input, textarea, [tabindex="0"]');
    const isClear = Number(getComputedStyle(thing).opacity) <= 0.01;
    return isTapped && isClear ? tell(Infinity, 'takes no tap') : undefined;
  });
  // Two faults of weight `Infinity` subtract to NaN, which `sort` takes as equal, so they stay in
  // the order of the page.
  return faults
    .filter((fault) => fault !== undefined)
    .sort((one, other) => other.weight - one.weight)
    .map(({ text }) => text);
}
