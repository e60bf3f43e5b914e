import {
	Component,
	engine,
	holds,
	meets,
	type Node,
	type Picture,
	type PosedSlot,
	type Rect,
	Skeleton,
	Sprite,
} from "../../../engine";
import { isShadow } from "./GroundShadows";
import { isGlow } from "./glow";
import { moreRoom, TallRoom } from "./TallRoom";
import { isAlive } from "./whatMatters";
import { FACE, faceOf, type Seen, worthSeeing } from "./worthSeeing";

/**
 * How many times larger people are on a tall screen, if there is room: the most first. One of them may be so much larger than the
 * others.
 */
const TIMES = [1.12, 1.09, 1.06, 1.03, 1];
const LEAD = 0.1;
/** So much more of a face may be covered by it, and of anything else that is worth seeing. */
const COVERS = { face: 0.04, thing: 0.3, words: 0.02 } as const;
/** A figure would lie over a thing that can be touched: worse than hiding it. */
const HIT = 9;
/** What is worth less isn't missed. */
const WORTH = 0.5;
/** What is larger is seen beside a figure that stands before it. */
const LARGE = 330;
/** What is wider is a veil, or weather. */
const WIDE = 700;
/** Into so many places a side what is seen is divided. */
const FINE = 5;
/** These parts of a figure hide little. */
const THIN = /^(upper|lower|hand|shadow|puff|mark|thing|gaze|lips|eyes)/;
/** Pictures have some air round what they show. */
const INNER = 0.86;
/** A face needs so much of its size round it. */
const AIR = 0.22;

/** Something that should be seen, whose it is, and how much more of it may be hidden. */
interface Shown {
	readonly of: Node;
	readonly box: () => Rect | null;
	readonly most: number;
	/** A finger goes to its middle. */
	readonly isTouched?: boolean;
}

/**
 * Makes all figures in front as much larger on a tall screen as none hides another one's face by it, or anything else that is
 * worth seeing. It lies over them all, and comes into play after them.
 */
export class TallCast extends Component {
	/** The figures that grow. */
	people: TallRoom[] = [];

	override onEnable(): void {
		engine.scene.on("resize", this.fit, this);
		this.fit();
	}

	override onDisable(): void {
		engine.scene.off("resize", this.fit, this);
	}

	private fit(): void {
		this.grow(1);
		if (!moreRoom()) return;
		const shown = this.shown();
		const usual = this.hidden(shown);
		const grows = (some: readonly TallRoom[], times: number) => {
			if (!some.every((one) => one.fits(times))) return false;
			for (const one of some) one.growTo(times);
			return this.hidden(shown).every((share, i) => share - usual[i] <= shown[i].most);
		};
		const all = TIMES.find((times) => grows(this.people, times)) ?? 1;
		this.grow(all);
		const nearest = [...this.people].sort((a, b) => a.node.y - b.node.y);
		for (const one of nearest) {
			const more = TIMES.filter((times) => times > all && times < all + LEAD + 0.01);
			if (!more.some((times) => grows([one], times))) one.growTo(all);
		}
	}

	private grow(times: number): void {
		for (const one of this.people) one.growTo(times);
	}

	private shown(): Shown[] {
		return (this.node.parent?.descendants() ?? []).flatMap((of): Shown[] => {
			// What lies on a figure goes along.
			if (isGlow(of) || of.get(TallRoom)?.owner || (isAlive(of) && !of.inPlay)) return [];
			const body = { of, box: () => of.ownWorldBox(), most: 1, isTouched: true };
			if (faceOf(of)) return [{ of, box: () => withAir(faceOf(of)), most: COVERS.face }, body];
			if (isAlive(of))
				return [
					...worthSeeing(of).map((_, i) => ({ of, box: () => worthSeeing(of)[i][0], most: COVERS.thing })),
					body,
				];
			// A thing that has a name has a part in the level, perhaps only later.
			const worth: readonly Seen[] = isNamed(of) ? [[of.ownWorldBox(), WORTH]] : worthSeeing(of);
			return worth
				.filter(([, worth]) => worth >= WORTH)
				.map(([box, worth]) => ({
					of,
					box: () => box,
					most: worth > FACE ? COVERS.words : COVERS.thing,
					isTouched: true,
				}));
		});
	}

	/** How much of each is hidden behind what is drawn later. */
	private hidden(shown: readonly Shown[]): number[] {
		const drawn = this.node.parent?.descendants() ?? [];
		const place = new Map(drawn.map((one, i) => [one, i]));
		const pieces = drawn.flatMap((one, from) => piecesOf(one).map((box) => ({ from, box })));
		const areas = this.people.map(({ node }) => ({ from: place.get(node) ?? 0, box: node.ownWorldBox() }));
		return shown.map(({ of, box, isTouched }) => {
			const seen = box();
			if (!seen) return 0;
			const after = ({ from }: { from: number }) => from > (place.get(of) ?? 0);
			const middle = { x: seen.x + seen.width / 2, y: seen.y + seen.height / 2 };
			if (isTouched && areas.some((one) => after(one) && holds(one.box, middle))) return HIT;
			const before = pieces.filter((one) => after(one) && meets(one.box, seen));
			if (!before.length) return 0;
			let covered = 0;
			for (let i = 0; i < FINE ** 2; i++) {
				const at = {
					x: seen.x + (((i % FINE) + 0.5) / FINE) * seen.width,
					y: seen.y + ((Math.floor(i / FINE) + 0.5) / FINE) * seen.height,
				};
				if (before.some((one) => holds(one.box, at))) covered++;
			}
			return covered / FINE ** 2;
		});
	}
}

const isNamed = (one: Node): boolean =>
	!!one.name && !!(one.get(Sprite)?.picture ?? one.get(Skeleton)) && Math.max(one.width, one.height) < LARGE;

const withAir = (face: Rect | null): Rect | null =>
	face && {
		x: face.x - AIR * face.width,
		y: face.y - AIR * face.height,
		width: (1 + 2 * AIR) * face.width,
		height: (1 + 2 * AIR) * face.height,
	};

/** Light that lies on people is seen through. */
const isLight = ({ is }: Picture): boolean => is?.shines === null && !!is.flies;

/** What hides others: the thick parts of a figure, and things. */
function piecesOf(one: Node): Rect[] {
	if (!one.inPlay || isGlow(one) || isShadow(one)) return [];
	const posed = one.get(Skeleton)?.posed();
	if (posed) return posed.filter(({ name }) => !THIN.test(name)).map((part) => boxOf(one, part));
	const picture = one.get(Sprite)?.picture;
	if (!picture || one.width > WIDE || isLight(picture)) return [];
	const { x, y, width, height } = one.ownWorldBox();
	const air = (1 - INNER) / 2;
	return [{ x: x + air * width, y: y + air * height, width: INNER * width, height: INNER * height }];
}

/** The upright box round a part of a figure, without its air. */
function boxOf(figure: Node, { picture, a, b, c, d, x, y }: PosedSlot): Rect {
	const middle = figure.toWorld({ x, y });
	const size = INNER * Math.abs(figure.scaleY);
	const width = size * (Math.abs(a) * picture.width + Math.abs(c) * picture.height);
	const height = size * (Math.abs(b) * picture.width + Math.abs(d) * picture.height);
	return { x: middle.x - width / 2, y: middle.y - height / 2, width, height };
}
