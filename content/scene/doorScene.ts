import {
	type ComponentClass,
	call,
	Label,
	type MotionData,
	type NodeSpec,
	type Picture,
	Skeleton,
	type SkeletonData,
	Sprite,
} from "../../engine";
import type { DoorChoiceFrame, DoorTurn } from "../../game/scripts/frames/choose/DoorChoiceFrame";
import { InSight } from "../../game/scripts/toolkit/InSight";
import { TouchInputHandler } from "../../game/scripts/toolkit/swipes";
import { type IconName, icon } from "../kit/icons";
import { box, dark, drawing, faint, hang, light, shape, times } from "../kit/shapes";
import { pageArrow, slot } from "../kit/ui";
import { bubble, stage } from "./stage";
import { type Said, type StoryScene, spoken } from "./story";
import { slower } from "./textButton";
import { group, Thing, thing } from "./thing";
import { taps } from "./toolkit";

/** Where the door appears far off, and where the player's figure stands. */
const FAR_Y = -120;
const HERO_Y = -462;
/** The middle between the figure's two places. */
const MIDDLE_X = 24.5;
const LEAF = 300;
const HIGH = 830;
/** What a leaf carries stands on a board above the opening, so that the figure never hides it. */
const BOARD = 250;
const COLORS = ["#6cc4f5", "#ff9db8"] as const;

const gate = (colors: readonly string[]) =>
	drawing(`gate ${colors.join(" ")}`, 2 * LEAF + 60, HIGH, () => {
		const wood = "#b5713f";
		const leaf = (color: string, x: number) =>
			faint(0.35, box(x, BOARD, LEAF, HIGH - BOARD, color)) +
			box(x, 20, LEAF, BOARD, dark(color, 0.12), 14) +
			box(x + 12, 32, LEAF - 24, BOARD - 24, light(color, 0.6), 10);
		const post = (x: number) =>
			box(x, 10, 20, HIGH - 10, wood, 6) + box(x + 4, 16, 5, HIGH - 30, light(wood), 2);
		return leaf(colors[0], 20) + leaf(colors[1], LEAF + 40) + times(3, (i) => post(i * (LEAF + 20)));
	});

/** The way on which it comes, and how long it is: a path with a line in its middle, or a carpet with a woven edge. */
const LONG = 760;
const way = (color: string, isCarpet: boolean) =>
	drawing(`way ${color} ${isCarpet}`, 900, LONG, () => {
		const strip = (far: number, near: number, fill: string) =>
			shape(`M${450 - far} 0H${450 + far}L${450 + near} ${LONG}H${450 - near}z`, fill);
		const edge = dark(color, 0.12);
		const middle = isCarpet
			? strip(126, 448, light(color, 0.5)) + strip(120, 428, dark(color, 0.06)) + strip(104, 372, color)
			: strip(3, 12, edge);
		return strip(152, 520, edge) + strip(138, 490, color) + middle;
	});

/** Posts with a cord of little flags stand along the way, larger the nearer they are. */
const flags = (color: string, side: 1 | -1) =>
	drawing(`flags ${color} ${side}`, 300, 420, () => {
		const posts = [0.2, 0.36, 0.56, 0.82].map((near) => ({
			x: 150 + side * (near * 260 - 130),
			foot: 60 + near * 360 * near + 40 * near,
			high: 60 + 120 * near,
			near,
		}));
		const strung = posts.slice(1).flatMap((post, i) =>
			[0.16, 0.39, 0.62, 0.85].map((share, j) => {
				const last = posts[i];
				const near = last.near + (post.near - last.near) * share;
				const [x, y] = [
					last.x + (post.x - last.x) * share,
					last.foot -
						last.high +
						(post.foot - post.high - last.foot + last.high) * share +
						34 * near * (1 - (2 * share - 1) ** 2),
				];
				const w = 13 * near + 3;
				return shape(
					`M${x - w} ${y}H${x + w}L${x} ${y + 2.6 * w}z`,
					[COLORS[0], "#ffd25e", COLORS[1]][(i * 4 + j) % 3],
				);
			}),
		);
		return (
			posts
				.map(({ x, foot, high, near }) =>
					box(x - 5 * near - 1, foot - high, 10 * near + 2, high, dark(color, 0.35), 3),
				)
				.join("") + strung.join("")
		);
	});

/** The door comes nearer, and at the end it is pulled up and away. */
function coming(seconds: number): MotionData {
	const away = 0.25;
	return {
		length: seconds,
		pose: (time, pose) => {
			const near = Math.min(1, time / (seconds - away));
			const gone = Math.max(0, time - seconds + away) / away;
			// It is not there yet while the next pair is put up.
			const scale = time < 0.25 ? 0 : 0.42 + 0.58 * near ** 1.4;
			const y = (HERO_Y - FAR_Y) * near ** 1.4 + 1300 * gone * gone;
			pose.bone("bone", { y, scaleX: scale, scaleY: scale });
		},
	};
}

/** How the doors of a level are. */
export interface Doors {
	/** The player's figure. */
	hero: Thing;
	/** The colour of the way. */
	way?: string;
	/** The colours of its leaves; two that are alike, where they would tell whose side it is. */
	colors?: readonly [left: string, right: string];
	/** Nobody hangs flags along a way indoors. */
	indoors?: boolean;
	/** Seconds that the player has for each turn. */
	seconds: number;
	/** What the leaves carry: pictures, or texts that have to be read. */
	leaves?: "pictures" | "texts";
	/** What stands on the way and beside it: the door comes before it. */
	things?: readonly NodeSpec[];
}

/** A door with two leaves, the figure before it, and what the player taps; the level brings the door when it begins. */
export function doorScene(
	level: ComponentClass<DoorChoiceFrame>,
	{
		hero,
		way: color = "#ffe6c4",
		indoors = false,
		colors = COLORS,
		seconds,
		leaves = "pictures",
		things = [],
	}: Doors,
): NodeSpec[] {
	const data: SkeletonData = {
		name: "men",
		bones: [{ name: "root" }, { name: "bone", parent: "root" }],
		slots: [{ name: "gate", bone: "bone", picture: gate(colors), y: HIGH / 2 }],
		motions: { men: coming(seconds) },
	};
	const leaf = (side: 0 | 1) => {
		const made = new Thing(`leaf${side}`)
			.at((side - 0.5) * (LEAF + 20), HIGH - 20 - BOARD / 2)
			.size(200, 200);
		// While the door comes, somebody may still be talking about the last one.
		return leaves === "pictures"
			? made.with(Sprite, { fixedSize: true }).with(InSight, { worth: 3 })
			: made
					.size(LEAF - 40, BOARD - 40)
					.tinted(0x4a2c18)
					.with(Label, { size: 64, wrap: true, shrink: true });
	};
	const door = new Thing("men")
		.at(0, FAR_Y)
		.with(Skeleton, { data })
		.holding(group("BONE_NODES", group("BONE:root", group("BONE:bone", leaf(0), leaf(1)))))
		.hidden();
	const side = (name: string, x: number, sign: "left" | "right", method: "leftCall" | "RigthCall") =>
		taps(new Thing(name).size(375, 860).at(x, -54), level, method)
			// Whoever wipes over the scene means the side to which he does.
			.with(TouchInputHandler, {
				leftEndCallbackOther: call("", level, "leftCall"),
				rightEndCallbackOther: call("", level, "RigthCall"),
			})
			.holding(thing("arrow", pageArrow(sign, 104)).at(x > 0 ? 118 : -118, -360));
	return [
		thing("way", way(color, indoors)).at(0, FAR_Y - LONG / 2),
		...(indoors
			? []
			: ([-1, 1] as const).map((side) => thing("", flags(color, side)).at(side * 268, FAR_Y - 130))),
		...things,
		door,
		// The figure's two places are not quite even: it moves over, so that the door can stand in the middle.
		group("walk", hero.at(0, HERO_Y)).at(-MIDDLE_X, 0),
		group(
			"touch",
			side("left", -187.5, "left", "leftCall"),
			side("right", 187.5, "right", "RigthCall"),
		).hidden(),
		taps(slower("牌子慢点"), level, "setSpeed"),
		new Thing("Countdown")
			.size(300, 220)
			.at(0, 150)
			.with(Label, { size: 200, outline: { color: 0xff7a3d, width: 16 } }),
	];
}

/** The turns of a door by what is right and what is wrong in each; what is said of them may follow. */
export type DoorPairs = readonly (readonly [
	right: IconName | Picture,
	wrong: IconName | Picture,
	ofRight?: string,
	ofWrong?: string,
	...more: unknown[],
])[];

const drawn = (what: IconName | Picture): Picture => (typeof what === "string" ? icon(what) : what);

/** The pictures that a level's door carries, each on the leaf that its turns tell, and the sheet that is its hint. */
export function doorPictures(
	path: string,
	turns: readonly DoorTurn[],
	pairs: DoorPairs,
): Record<string, Picture> {
	const pictures: Record<string, Picture> = {
		"answer/daan0": answers(pairs.map(([right]) => drawn(right))),
	};
	for (const [i, pair] of pairs.entries()) {
		const [right, wrong] = [drawn(pair[0]), drawn(pair[1])];
		const isLeft = turns[i][0];
		pictures[`${path}${i + 1}_1`] = isLeft ? right : wrong;
		pictures[`${path}${i + 1}_2`] = isLeft ? wrong : right;
	}
	return pictures;
}

/** All right things in their order, three a row. */
function answers(right: readonly Picture[]): Picture {
	const cell = 190;
	return drawing("answers", 3 * cell, Math.ceil(right.length / 3) * cell, () =>
		times(right.length, (i) => {
			const [x, y] = [((i % 3) + 0.5) * cell, (Math.floor(i / 3) + 0.5) * cell];
			return hang(slot(cell - 16, cell - 16), x, y) + hang(right[i], x, y, 120 / right[i].width);
		}),
	);
}

/** What a level with a door shows. */
export interface DoorStage extends Doors {
	readonly place: Picture;
	/** What stands before the door and the figure. */
	readonly before?: readonly NodeSpec[];
	/** Who speaks, with the tip of his bubble, or his bubble follows him. */
	readonly bubbles: Readonly<Record<string, readonly [x: number, y: number] | "follows">>;
	/** What the leaves carry, if not texts. */
	readonly pairs?: DoorPairs;
	/** Who says what there is to say of the pairs. */
	readonly speaker: string;
	readonly voices: StoryScene["voices"];
	/** The other lines, from 1 on. */
	readonly lines: readonly (readonly [role: string, text: string])[];
	/** What else is said, by the lines' numbers. */
	readonly said?: Readonly<Record<number, Said>>;
}

/** A card shows the hero before the first door that he sees coming. */
const CARD = { at: [0, 35], width: 900, after: 9.5 } as const;

/** The whole content of a level with a door. Spread it into the level's content. */
export function doorStage(
	type: ComponentClass<DoorChoiceFrame>,
	{ place, before = [], bubbles, pairs = [], speaker, voices, lines, said: others = {}, ...doors }: DoorStage,
) {
	const { corr, pictures, remarks } = new type();
	const said = new Map<number, Said>(lines.map((one, i) => [i + 1, one]));
	for (const [id, one] of Object.entries(others)) said.set(Number(id), one);
	for (const [turn, [, , ofRight, ofWrong]] of pairs.entries()) {
		if (ofRight && remarks.right) said.set(remarks.right + turn, [speaker, ofRight]);
		if (ofWrong && remarks.wrong) said.set(remarks.wrong + turn, [speaker, ofWrong]);
	}
	return {
		card: CARD,
		...stage({
			place,
			things: [...doorScene(type, doors), ...before],
			bubbles: Object.entries(bubbles).map(([role, at]) => (at === "follows" ? role : bubble(role, ...at))),
		}),
		pictures: pairs.length ? doorPictures(pictures, corr, pairs) : {},
		speech: spoken(voices, said),
	};
}
