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
/** Where the knife begins. */
const START = -1025;

const outlined = (name: string, size: number, text = "") =>
	new Thing(name)
		.size(420, size * 1.4)
		.tinted(0x4a2c18)
		.with(Label, { size, text, outline: { color: 0xffffff, width: size / 6 } });

const cuttingBoard = drawing(
	"cutting board",
	730,
	330,
	() => box(0, 0, 730, 330, "#b5713f", 40) + box(0, 0, 730, 312, "#e0a66c", 40),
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

/** What a slicing level shows: what is cut, as wide as the board, and the guest who waits for the slices, "ke_ren". */
export interface SliceScene {
	readonly place: Picture;
	readonly cuts: Picture;
	readonly guest: Thing;
	/** The color of the table that the board lies on. */
	readonly table: `#${string}`;
}

/** The scene of a slicing level. Spread it into the level's content. */
export function sliceScene(type: ComponentClass<SliceFrame>, { place, cuts, guest, table }: SliceScene) {
	return stage({
		place,
		things: [
			guest.at(150, -110).scaled(1.3),
			thing("", tabletop(table)).at(0, -438),
			thing("", cuttingBoard).at(0, -190),
			group("board", thing("ningmeng", cuts).at(-200, 0), group("Layout"))
				.at(142, -160)
				.scaled(SCALE)
				.holding(thing("dao", icon("kitchen-knife", 420)).at(START, -102).turned(135)),
			outlined("sliceCount", 84, "0片").at(-170, 290),
			outlined("Countdown", 180).at(-170, 90),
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
