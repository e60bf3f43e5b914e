import {
	Align,
	Blocker,
	boxAround,
	type ComponentSpec,
	Label,
	type NodeSpec,
	type Picture,
	ref,
	use,
} from "../../engine";
import { SpeechBubble, TriggerManager } from "../../game/scripts";
import { BESIDE_VIEW } from "../../game/scripts/frames/shared/cues";
import { ANYBODY } from "../../game/scripts/frames/shared/Refuser";
import { CloseUp } from "../../game/scripts/toolkit/CloseUp";
import { ComesWith } from "../../game/scripts/toolkit/ComesWith";
import { TickedOff } from "../../game/scripts/toolkit/TickedOff";
import { TAIL } from "../../game/scripts/toolkit/tail";
import { putInFront } from "../kit/places/inFront";
import {
	bareTray,
	bubble as bubblePicture,
	bubbleTail,
	closeButton,
	panel,
	pill,
	subtitleStrip,
	tray,
	trayPlace,
} from "../kit/ui";
import { stepBack } from "./atTheBack";
import { tallCast } from "./cast";
import { cords } from "./cords";
import { drawerTray, inDrawer } from "./drawer";
import { groundShadows, isCarpet, spotsOf } from "./groundShadows";
import { tieParts } from "./landing";
import { tellLaterPlaces } from "./laterPlaces";
import { panning } from "./panning";
import { withLight } from "./sceneLight";
import { shadowsOn } from "./shelved";
import { skyAbove } from "./skyAbove";
import { withSides } from "./solids";
import { area, deepFind, group, hittable, Thing, thing } from "./thing";
import { veil } from "./veil";
import { wallShadows } from "./wallShadows";
import { buttonWords } from "./words";

/** How a bubble differs from the usual one, whose lines have up to eleven characters. */
export interface BubbleOptions {
	/** The greatest width. */
	width?: number;
	/** Text size. */
	text?: number;
	/** It hangs below its tip, for those who stand at the upper edge. */
	below?: boolean;
	/** It hangs over him, for those whose whole body is to be seen. */
	over?: boolean;
	/** The name of the label in it: "zk" on stages, "word" on some maps. */
	label?: "zk" | "word";
	/** Its words, where no script brings them. */
	says?: string;
}

/** The plates of bubbles: for one line, for some, and for many short ones. */
const PLATES = [
	[320, 60],
	[260, 100],
	[400, 118],
	[240, 180],
].map(([width, height]) => bubblePicture(width, height, "none"));

/**
 * The speech bubble of a role: it fits what is said, and lies where it hides the least. `x`, `y` is the tip of its tail, a
 * little above the speaker's head; or it belongs to somebody of the scene, and goes where he goes. It waits hidden.
 */
export function bubble(
	role: string,
	x: number,
	y: number,
	options: BubbleOptions = {},
	speaker?: NodeSpec,
): Thing {
	const { width = 400, text = 32, label = "zk", below, over, says = "" } = options;
	const side = below ? "under" : over ? "over" : null;
	const words = new Thing(label)
		.size(width - 44, 0)
		.at(0, TAIL / 2)
		.tinted(0x4a2c18)
		.with(Label, { text: says, size: text, wrap: true, shrink: true });
	return new Thing(role)
		.size(width, 0)
		.at(x, y)
		.holding(
			PLATES.map((plate) => thing("", plate).at(0, TAIL / 2)),
			thing("tail", bubbleTail),
			words,
		)
		.with(SpeechBubble, speaker ? { speaker: ref(speaker), side } : { tip: { x, y }, side })
		.hidden();
}

/** A card with a text between two moments of a story: "wordGC", shown by the level. */
export function caption(): Thing {
	const words = new Thing("word")
		.size(620, 120)
		.tinted(0xffffff)
		.with(Label, { size: 40, wrap: true, shrink: true });
	return thing("wordGC", subtitleStrip(700, 160)).at(0, 120).holding(words).hidden();
}

/** Bubbles for a scene: a name stands for a bubble above the thing of that name. */
export type Bubbles = readonly (string | Thing)[];

/** Makes the bubbles that a scene asks for. */
export function bubblesOver(things: readonly NodeSpec[], wanted: Bubbles, options?: BubbleOptions): Thing[] {
	return wanted.map((one) => {
		if (typeof one !== "string") return one;
		const speaker = deepFind(things, one);
		if (!speaker) throw new Error(`nobody called "${one}" can have a bubble`);
		const { x = 0, y = 0, height = 0, anchorY = 0.5, scaleY = 1 } = speaker;
		return bubble(one, x, y + height * scaleY * (1 - anchorY) + 6, options, speaker);
	});
}

/** How items lie in a tray. */
export interface TrayOptions {
	/** Items in a row; as a rule the rows are of equal length. */
	columns?: number;
	/** The middle of the tray. */
	y?: number;
	/** The side of an item's place. */
	cell?: number;
	/** It lies on the ground by itself, without a drawer: something stands beside it. */
	alone?: boolean;
	/** The things come one after the other, never more than so many at once: they share these places. */
	inTurn?: number;
	/** Another order, by any number, if the usual one tells what comes first. */
	mix?: number;
}

/**
 * The items that the player may take, in a tray at the bottom: a group "Darg". It lies above the panel's lower bar,
 * where the input mask covers it. What is hidden at first comes to the ends of the last row, and the tray grows with it.
 */
export function items(things: readonly Thing[], options: TrayOptions = {}): Thing {
	const { cell = 112, alone = false, inTurn } = options;
	if (inTurn) return takingTurns(things, inTurn, options);
	const most = options.columns ?? Math.floor(672 / cell);
	const rows = Math.ceil(things.length / most);
	const columns = options.columns ?? Math.ceil(things.length / rows);
	const y = options.y ?? (rows * cell + 36) / 2 - 530;
	const [now, later] = [true, false].map((isThere) =>
		things.filter(({ active = true }) => active === isThere),
	);
	const all = [...now, ...later];
	const places = all.map((_, i) => {
		const row = Math.floor(i / columns);
		const [inRow, together] = [all, now].map((some) => Math.min(columns, some.length - row * columns));
		// A row to which nothing will come lies in the middle.
		const column =
			inRow === together ? (i % columns) + (columns - inRow) / 2 : fromMiddle(columns, together)[i % columns];
		return [(column - (columns - 1) / 2) * cell, y + ((rows - 1) / 2 - row) * cell] as const;
	});
	const plates = all.map((_, i) => plateUnder(places.slice(0, i + 1), cell, alone));
	const [free, ticked] = [trayPlace(cell - 8), trayPlace(cell - 8, true)];
	const slots = places.map((place, i) =>
		thing("slot", free)
			.at(...place)
			.with(TickedOff, { other: ref(all[i]), without: ticked }),
	);
	for (const [i, one] of later.entries())
		for (const its of [plates, slots]) its[now.length + i].with(ComesWith, { other: ref(one) });
	const seen = plates.slice(Math.max(0, now.length - 1));
	if (seen.length && !alone) inDrawer(seen[0], seen.at(-1)?.height);
	return group(
		"Darg",
		seen,
		slots,
		all.map((one, i) => fitted(one, cell - 8).at(...places[i])),
	);
}

/** A tray of so many places for things that come one after the other. */
function takingTurns(things: readonly Thing[], count: number, options: TrayOptions): Thing {
	const { cell = 112, alone = false, y = (cell + 36) / 2 - 530 } = options;
	const places = Array.from({ length: count }, (_, i) => [(i - (count - 1) / 2) * cell, y] as const);
	const plate = plateUnder(places, cell, alone);
	const free = trayPlace(cell - 8);
	return group(
		"Darg",
		alone ? plate : inDrawer(plate),
		places.map((place) => thing("slot", free).at(...place)),
		[...things]
			.sort((a, b) => Number(b.active ?? true) - Number(a.active ?? true))
			.map((one, i) => fitted(one, cell - 8).at(...places[i % count])),
	);
}

/** The columns of a row in the order in which they are taken: so many from left to right, the others from the middle on. */
function fromMiddle(columns: number, together: number): number[] {
	const away = (column: number) => Math.abs(column - (columns - 1) / 2);
	const inward = Array.from({ length: columns }, (_, i) => i).sort((a, b) => away(a) - away(b));
	const first = Math.max(0, together);
	return [...inward.slice(0, first).sort((a, b) => a - b), ...inward.slice(first)];
}

/** The plate of a tray with these places. */
function plateUnder(
	places: readonly (readonly [x: number, y: number])[],
	cell: number,
	alone: boolean,
): Thing {
	const { x, y, width, height } = boxAround(places.map(([x, y]) => ({ x, y })));
	const plate = (alone ? tray : bareTray)(width + cell + 44, height + cell + 36);
	return thing("tray", plate).at(x + width / 2, y + height / 2);
}

/** An item leaves so much of its place free on each side, so that the place frames it. */
const MARGIN = 7;

/** Makes an item small enough for its place. */
function fitted(one: Thing, place: number): Thing {
	const { width = 0, height = 0 } = one;
	const side = place - 2 * MARGIN;
	const longest = Math.max(width, height);
	return hittable(longest > side ? one.scaled(side / longest) : one);
}

/** Equal things of which less can be seen than so much lie in two rows, each between two of the other: how those lie. */
const CROWDED = 0.72;
const TWO_ROWS = { scale: 0.8, away: 23, tray: 134 } as const;

/** Equal things in a row in a tray, "coin1" and so on: any of them goes to whoever wants one. There may be two kinds. */
export function tokens(
	name: string,
	look: Picture,
	count: number,
	other?: readonly [name: string, look: Picture, count: number],
): Thing {
	const [width, y] = [710, -462];
	const all = [[name, look, count] as const, ...(other ? [other] : [])].flatMap(([kind, picture, many]) =>
		Array.from({ length: many }, (_, i) => thing(`${kind}${i + 1}`, picture)),
	);
	const step = Math.min(look.width + 10, (width - 40 - look.width) / (all.length - 1));
	const isCrowded = step < CROWDED * look.width;
	return group(
		"tokens",
		drawerTray("tray", width, isCrowded ? TWO_ROWS.tray : look.height + 30).at(0, y),
		all.map((one, i) => {
			const x = (i - (all.length - 1) / 2) * step;
			if (!isCrowded) return one.at(x, y);
			return one.at(x, y + (i % 2 ? -TWO_ROWS.away : TWO_ROWS.away)).scaled(TWO_ROWS.scale);
		}),
	);
}

/** A thing that isn't there at first, and takes its next look with every `showNext`: a list, a heap, a mountain. */
export const growing = (name: string, ...looks: readonly Picture[]): Thing =>
	group(name, ...looks.map((look, i) => thing(`${name} ${i + 1}`, look).hidden()));

/** A thing with two looks, the second one hidden until the cue `turn` shows it. */
export function twoLooks(name: string, before: Picture, after: Picture): Thing {
	return new Thing(name)
		.size(before.width, before.height)
		.holding(thing(`${name} before`, before), thing(`${name} after`, after).hidden());
}

/** Covers the scene, under the bubbles, while it changes: the cues `unseen` and `inTheDark` show it. */
const sheet = () => veil("sheet", "#ffffff").above(19).hidden();

/** What lies over the scene and under the words that are said there. */
const OVER = 18;

/** While a card lies over the scene, nothing beside it can be touched, on the largest screen either. */
const besideView = () => area(BESIDE_VIEW, 0, 0, 2400, 3200).with(Blocker).hidden();

/**
 * A card over the scene, which is closed by any press on it, or by the button that does what its text says: a letter, a telephone,
 * perhaps with things that can be used. The cue `openView` shows it.
 */
export function view(
	name: string,
	button: string,
	what: Picture,
	text = "",
	...used: readonly Thing[]
): Thing {
	const room = text ? 110 : 0;
	const [width, height] = [Math.max(360, what.width + 60), what.height + 100 + room];
	const closes = text
		? thing(button, pill(240, 90, "green"))
				.at(0, 90 - height / 2)
				.holding(buttonWords(text, 42, [200, 60], "green").at(0, 4))
		: area(button, 0, 0, width, height).holding(
				thing("", closeButton(90)).at(width / 2 - 40, height / 2 - 40),
			);
	return (
		thing(name, panel(width, height))
			.at(0, 40)
			.above(OVER)
			// What can be used lies over what closes it.
			.holding(besideView(), thing("view", what).at(0, room / 2 - 20), closes, used)
			.hidden()
	);
}

/** What a stage is made of. */
export interface Stage {
	/** The backdrop, from content/kit/places. On one that is larger than usual the finger moves the scene. */
	place: Picture;
	/** What of such a large scene lies in the middle of the screen at first. */
	opensAt?: readonly [x: number, y: number];
	/** What stands before it, back to front; the origin is the middle of the place. */
	things: readonly (NodeSpec | readonly NodeSpec[])[];
	/** The things cover it: nothing has to frame it in its lower corners. */
	isCovered?: boolean;
	/** Nobody is larger on a tall screen: things are searched there, or people come too near to each other later. */
	isFixed?: boolean;
	/** There is a crowd: the last picture comes near to whoever speaks. */
	isCrowd?: boolean;
	/** Who speaks: names of things, or bubbles of their own place. They lie above everything. */
	bubbles?: Bubbles;
	/** How the bubbles above things differ from the usual ones. */
	bubbleLook?: BubbleOptions;
	/** What covers the whole scene or lies beside it: directly under the level's root. */
	beside?: readonly NodeSpec[];
}

/** Where the panel ends the view. */
const PANEL = -537;

/** Where the view of a scene ends below: at its tray, or at the panel. */
function lowEdgeOf(things: readonly NodeSpec[]): number {
	const tops = things.flatMap(({ y: raised = 0, children = [] }) =>
		children.filter(({ name }) => name === "tray").map(({ y = 0, height = 0 }) => raised + y + height / 2),
	);
	return Math.max(PANEL, ...tops);
}

/** The scene of a level whose script hears all touches itself: on things, and on hidden areas over them. */
export function mapScene({
	place,
	opensAt = [0, 0],
	things,
	bubbles = [],
	bubbleLook,
	beside = [],
	isCovered = false,
	isFixed = false,
	isCrowd = false,
}: Stage): NodeSpec[] {
	const all = things.flat();
	stepBack(place, all);
	putInFront(place, {
		things: spotsOf(all),
		lowEdge: isCovered ? undefined : lowEdgeOf(all),
		middle: opensAt[0],
	});
	tellLaterPlaces(all);
	tieParts(all);
	const talk = group("duihua", bubblesOver(all, bubbles, bubbleLook), bubble(ANYBODY, 0, 0)).above(20);
	const cover = sheet();
	const atEdges = all.filter(({ components = [] }) => components.some(({ type }) => type === Align));
	const map = thing("map", place)
		.with(CloseUp, { above: skyAbove, isCrowd, still: atEdges.map((one) => ref(one)) })
		.holding(
			wallShadows(place, all),
			cords(place, all),
			all.filter(isCarpet),
			groundShadows(place, all),
			withLight(all.flatMap((one) => (isCarpet(one) ? [] : [one, ...shadowsOn(one, all)]))),
			isFixed ? [] : tallCast(all),
			cover,
			talk,
		);
	// A tray stays on the screen, with all that lies in it, and so do the panel with what lies on it, a card over the scene
	// and what keeps to an edge.
	const still = all.filter(
		({ name, children = [] }) =>
			name === "select" ||
			name === "on the panel" ||
			children.some((one) => one.name === "tray" || one.name === "view"),
	);
	withSides(all);
	panning(map, place, opensAt, [cover, ...still, ...atEdges]);
	return [group("mask", map), ...beside];
}

/**
 * The scene of a level whose taps, drags and drops are wired to its script. Spread it into the level's content:
 * `level(Level4066, { row, ...stage({ place, things, bubbles }), speech })`.
 */
export function stage(parts: Stage): { scene: NodeSpec[]; components: ComponentSpec[] } {
	return { scene: mapScene(parts), components: [use(TriggerManager)] };
}
