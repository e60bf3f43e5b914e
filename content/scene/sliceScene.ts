import { Button, type ComponentClass, call, Label, type Picture } from "../../engine";
import type { SliceFrame } from "../../game/scripts/frames/move/SliceFrame";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { box, dark, drawing, light, line, times } from "../kit/shapes";
import { roundButton } from "../kit/ui";
import { stage } from "./stage";
import { slower } from "./textButton";
import { group, Thing, thing } from "./thing";

/** Everything on the board is drawn so much larger: the knife has a long way, and time enough for its chops. */
const SCALE = 0.5;
/** Where the knife begins: what is cut should, too, or the first slices come out of the bare board. */
const START = -1025;
/** Where what is cut ends. */
const CUT_TO = 325;

const outlined = (name: string, size: number, text = "") =>
	new Thing(name)
		.size(420, size * 1.4)
		.tinted(0x4a2c18)
		.with(Label, { size, text, outline: { color: 0xffffff, width: size / 6 } });

/** Old wood, with a groove for the juice. */
const cuttingBoard = drawing("cutting board", 730, 330, () =>
	[
		box(0, 0, 730, 330, "#b5713f", 40),
		fading(
			[
				[0, "#f0c08a"],
				[1, "#d9995c"],
			],
			(fill) => box(0, 0, 730, 312, fill, 40),
		),
		line(
			"M40 62Q220 48 390 66T700 58M30 118Q190 130 330 116T702 126M34 196Q240 184 420 202T700 190M50 252Q220 264 400 250T690 258M300 84Q350 92 400 84M520 156Q590 148 660 158M90 158Q140 166 210 156",
			"#cf9156",
			4,
		),
		line("M60 22H670Q708 24 708 60V252Q706 290 670 290H60Q24 290 22 252V60Q24 24 60 22z", "#c1834a", 9),
		line("M60 27H670Q702 28 703 60", "#f6d2a4", 3),
	].join(""),
);

/** The player looks down on it, and the guest stands behind it. */
const tabletop = (color: `#${string}`) =>
	drawing(
		`tabletop ${color}`,
		860,
		900,
		() =>
			fading(
				[
					[0, light(color, 0.18)],
					[0.5, color],
					[1, dark(color, 0.3)],
				],
				(fill) => box(0, 0, 860, 900, fill),
			) +
			times(5, (i) => line(`M0 ${96 + i * (70 + i * 16)}H860`, dark(color, 0.16), 4)) +
			box(0, 0, 860, 9, light(color, 0.5)) +
			// The board lies on it.
			box(58, 66, 756, 330, dark(color, 0.42), 44),
	);

/** What a slicing level shows: what is cut, 1350 wide as the way of the knife, and the guest who waits for the slices, "ke_ren". */
export interface SliceScene {
	readonly place: Picture;
	readonly cuts: Picture;
	readonly guest: Thing;
	/** The color of the table that the board lies on. */
	readonly table: `#${string}`;
	/** What stands on the table in front of the board, to the left and to the right of the button. */
	readonly beside: readonly [left: Picture | Thing, right: Picture | Thing];
	/** How high on the wall the seconds and the slices are counted. */
	readonly counts?: number;
	/** Where the guest's feet are, and how large he is. */
	readonly stands?: readonly [x: number, y: number, size: number];
}

/** The scene of a slicing level. Spread it into the level's content. */
export function sliceScene(
	type: ComponentClass<SliceFrame>,
	{ place, cuts, guest, table, beside, counts = 290, stands = [172, -170, 1.47] }: SliceScene,
) {
	const [x, y, size] = stands;
	return stage({
		place,
		things: [
			guest.at(x, y).scaled(size),
			thing("", tabletop(table)).at(0, -438),
			thing("", cuttingBoard).at(0, -190),
			beside.map((one, i) => (one instanceof Thing ? one : thing("", one)).at(i ? 250 : -250, -438)),
			group("board", thing("ningmeng", cuts).at(CUT_TO - cuts.width / 2, 0), group("Layout"))
				.at(142, -160)
				.scaled(SCALE)
				.holding(thing("dao", icon("kitchen-knife", 420)).at(START, -102).turned(135)),
			// First the seconds are counted down there, then the slices.
			outlined("Countdown", 136).at(-236, counts),
			outlined("sliceCount", 72).at(-236, counts),
			// The whole board can be tapped: nobody finds a button a hundred times.
			new Thing("chop")
				.size(750, 700)
				.at(0, -250)
				.with(Button, { handlers: [call("", type, "click")] })
				.holding(
					thing("", roundButton(170, "none", "primary"))
						.at(0, -190)
						.holding(thing("", icon("kitchen-knife", 96)).at(0, 4)),
				),
			slower("慢一点").with(Button, { handlers: [call("", type, "setSpeed")] }),
		],
	});
}
