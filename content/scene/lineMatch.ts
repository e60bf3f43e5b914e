import { type Clip, Label, Layout, type NodeSpec, type Picture, Skeleton } from "../../engine";
import { effect } from "../kit/effect";
import { melody, voice } from "../kit/sounds";
import { countPill, roundButton } from "../kit/ui";
import { type LineMatchId, linePairs, pairSound } from "../tables/linePairs";
import { stillMap } from "./findScene";
import { group, Thing, thing } from "./thing";

const ITEM = { width: 272, height: 84 };
const GAP = 12;
/** The middle of the columns, between the panel's bars: eleven pairs fit. */
const MIDDLE = 5;
/** Where the columns end at the sides. */
const EDGE = 362;
/** The words of an item, and those beside a speaker. */
const WORDS = { width: ITEM.width - 28, besideSpeaker: 156 };

/** How the levels of joined pairs differ in what is seen and heard. */
export interface LineMatchLook {
	/** The left items are songs: a speaker plays the melody of each. */
	songs?: boolean;
}

/**
 * The scene and the sounds of a level in which what belongs together is joined by lines, which end at the inner edges
 * of the items. Spread it into the level's content.
 */
export function lineMatch(
	id: LineMatchId,
	place: Picture,
	{ songs = false }: LineMatchLook = {},
): { scene: NodeSpec[]; clips: Clip[]; settings: { itemType: boolean } } {
	const left = item("item_left", 0, songs ? WORDS.besideSpeaker : WORDS.width);
	const map = stillMap(
		place,
		group("lineNode"),
		column("content1", -EDGE),
		column("content2", EDGE),
		songs ? left.holding(speaker()) : left,
		item("item", 1, WORDS.width),
	);
	const clips = linePairs[id].flatMap((pair, i) => {
		const name = pairSound(id, i, 0);
		return [
			songs ? melody(name, pair[0]) : voice(name, pair[0], "narrator"),
			voice(pairSound(id, i, 1), pair[1], "woman"),
		];
	});
	return { scene: [map], clips, settings: { itemType: songs } };
}

function column(name: string, x: number): Thing {
	return new Thing(name).at(x, MIDDLE).with(Layout, { kind: "column", spacingY: GAP, grow: true });
}

/** What an item is made from. */
function item(name: string, anchorX: number, width: number): Thing {
	const words = new Thing("label")
		.size(width, ITEM.height - 24)
		.tinted(0x4a2c18)
		.with(Label, { size: 34, shrink: true });
	return thing(name, countPill(ITEM.width, ITEM.height)).anchor(anchorX, 0.5).holding(words).hidden();
}

/** The speaker of a song: it waits for a tap, or sounds. */
function speaker(): Thing {
	const looks = { silent: roundButton(54, "play"), sounding: roundButton(54, "sound", "primary") };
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
