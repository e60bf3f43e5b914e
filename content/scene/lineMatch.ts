import { type Clip, Label, Layout, type NodeSpec, type Picture, Skeleton, Sprite } from "../../engine";
import { TallRoom } from "../../game/scripts/toolkit/TallRoom";
import { effect } from "../kit/effect";
import { type IconName, icon } from "../kit/icons";
import { drawing, hang, like } from "../kit/shapes";
import { type Song, sung, voice } from "../kit/sounds";
import { roundButton } from "../kit/ui";
import type { CardView } from "../level";
import { type LineMatchId, linePairs, pairSound } from "../tables/linePairs";
import { stillMap } from "./findScene";
import { type Afterwards, afterwards } from "./lastWord";
import { matchPlate, PLATE, type PlateName } from "./matchPlates";
import { withLight } from "./sceneLight";
import { group, Thing, thing } from "./thing";

const GAP = 2;
/** The upper edge of the columns, close below the panel. */
const TOP = 538;
/** Where the columns end at the sides. */
const EDGE = 368;
/** The words of an item, and those beside a speaker or a picture. */
const WORDS = { width: PLATE.width - 28, besideSpeaker: 166, besidePicture: 172 };
/** So much of the room that a tall screen has more lies below the columns. */
const RISE = 0.45;
/** The picture below them is larger then, but keeps what is at its sides, and comes down a little. */
const GROWS = { rise: -0.2, grows: RISE / 580, from: -667, most: 1.07 };
/** The side of an item's picture. */
const PICTURE = 46;

/** How the levels of joined pairs differ in what is seen and heard. */
export interface LineMatchLook extends Afterwards {
	/** On what the words stand. */
	plate: PlateName;
	/**
	 * The picture below the columns, back to front: it has the screen below y = -90, and the panel's buttons lie over its lower
	 * corners. Who is called "watcher" starts at a wrong pair, and whoever does "marvels" does it when a pair near him is joined.
	 */
	onlookers: readonly Thing[];
	/** The left items are songs, by pairs: a speaker plays each, as whoever stands on the right sings it. */
	songs?: readonly Song[];
	/** Pictures beside the left items or the right ones, by pairs. */
	left?: readonly (IconName | Picture)[];
	right?: readonly (IconName | Picture)[];
}

/**
 * The scene and the sounds of a level in which what belongs together is joined by lines, which end at the inner edges
 * of the items. Spread it into the level's content.
 */
export function lineMatch(
	id: LineMatchId,
	place: Picture,
	{ songs, plate, onlookers, who, lastWord, ...beside }: LineMatchLook,
): {
	card: CardView;
	scene: NodeSpec[];
	clips: Clip[];
	pictures: Record<string, Picture>;
	settings: { itemType: boolean };
} {
	const left = item("item_left", plate, !!beside.left, !!songs);
	const high = linePairs[id].length * (PLATE.height + GAP);
	const map = stillMap(
		place,
		// The cards keep their colours at night; the picture stands in its light.
		group("onlookers", ...withLight(onlookers, place)).with(TallRoom, GROWS),
		group("lineNode").with(TallRoom, { rise: RISE }),
		column("content1", -EDGE, TOP - high / 2),
		column("content2", EDGE, TOP - high / 2),
		songs ? left.holding(speaker()) : left,
		item("item", plate, !!beside.right),
		afterwards(place, { who, lastWord }),
	);
	const clips = linePairs[id].flatMap((pair, i) => {
		const name = pairSound(id, i, 0);
		return [
			songs ? sung(name, songs[i]) : voice(name, pair[0], "narrator"),
			voice(pairSound(id, i, 1), pair[1], "woman"),
		];
	});
	const pictures = (["left", "right"] as const).flatMap((side) =>
		(beside[side] ?? []).map((what, i) => [
			`pairs/${side}${i}`,
			typeof what === "string" ? icon(what, PICTURE) : small(what),
		]),
	);
	return {
		// The words look alike on all cards; the picture below them doesn't.
		card: { without: ["content1", "content2"], at: [0, -300], width: 750 },
		scene: [map],
		clips,
		pictures: Object.fromEntries(pictures),
		settings: { itemType: !!songs },
	};
}

function column(name: string, x: number, y: number): Thing {
	return new Thing(name)
		.at(x, y)
		.with(Layout, { kind: "column", spacingY: GAP, grow: true })
		.with(TallRoom, { rise: RISE });
}

/** What an item is made from. */
function item(name: "item_left" | "item", plate: PlateName, isIllustrated: boolean, speaks = false): Thing {
	const [anchorX, side] = name === "item" ? ([1, "right"] as const) : ([0, "left"] as const);
	const width = speaks ? WORDS.besideSpeaker : isIllustrated ? WORDS.besidePicture : WORDS.width;
	const words = new Thing("label")
		// Halfway between the speaker and the edge.
		.anchor(speaks ? 0.42 : 0.5, 0.5)
		.size(width, PLATE.height - 16)
		.tinted(0x4a2c18)
		.with(Label, { size: 32, shrink: true });
	const made = thing(name, matchPlate(plate, side)).anchor(anchorX, 0.5).holding(words).hidden();
	// It lies at the outer edge, away from the lines.
	const outer = 38 - anchorX * 76;
	return isIllustrated ? made.holding(new Thing("picture").at(outer, 0).with(Sprite, {})) : made;
}

function small(what: Picture): Picture {
	const scale = PICTURE / Math.max(what.width, what.height);
	return drawing(like(what, `small ${what.name}`), PICTURE, PICTURE, () =>
		hang(what, PICTURE / 2, PICTURE / 2, scale),
	);
}

/** The speaker of a song: it waits for a tap, or sounds. */
function speaker(): Thing {
	const looks = { silent: roundButton(44, "play"), sounding: roundButton(44, "sound", "primary") };
	const data = effect("speaker", looks, {
		idle: { length: 1, pose: (_, pose) => pose.fade("sounding", 0) },
		play: {
			length: 0.5,
			pose: (time, pose) => {
				const size = 1 + 0.16 * Math.sin(time * 4 * Math.PI);
				pose.bone("root", { scaleX: size, scaleY: size });
				pose.fade("silent", 0);
			},
		},
	});
	return group("laba", new Thing("ani").at(3, 0).with(Skeleton, { data, animation: "idle", loop: true }));
}
