/*
 * Builds a living room where a husband behind an ox mask is caught idling, with twelve proofs to
 * be found. Pictures, poses and two shared things are made first, because the list given to
 * clickScene uses some of them more than once. That list also carries the layering of the hands,
 * the phone and the mask, so its order matters as much as its numbers. A small helper varies the
 * sizes of what stands on the board or hangs from the hooks.
 */
import { Level5051 } from "../../game/subLevelCode5/Level5051";
import { posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, disc, line, markup, oval, picture, shape } from "../kit/shapes";
import { sofa, sweeper, table } from "../kit/things";
import { level } from "../level";
import { clickScene, refined, sought, under } from "../scene/clickScene";
import { inDepth, nearest, onBoard, onHooks } from "../scene/crowd";
import { type Placed, put } from "../scene/findScene";
import { fingersOver } from "../scene/landing";
import { person } from "../scene/people";
import { Thing, thing } from "../scene/thing";

/**
 * The mask picture serves twice: as the thing to be clicked before his face, and as the hidden one
 * that belongs in her hand. A change to the drawing therefore reaches both.
 */
export default level(Level5051, () => {
	/** It is on a stick, as at the theatre. */
	const mask = picture(
		"ox mask on a stick",
		200,
		290,
		() =>
			line("M100 150V280", "#8a5a35", 15) + line("M97 160V276", "#c98f5f", 5) + markup(icon("cow-face", 200)),
	);

	/** All the bowls of a week, with what was in them. */
	const dirtyBowls = picture("dirty bowls", 90, 150, () =>
		[0, 1, 2, 3, 4]
			.map((i) => {
				// The pile is drawn from the bottom up: y is 116, 91, 66, 41 and 16. A bowl is 34
				// high and the step is 25, so each next one covers the rim below it. The lowest
				// ends at 150, the height of the picture, and a sixth would start at -9, above its
				// top. Odd bowls shift right and are blue.
				const [x, y] = [i % 2 ? 4 : -3, 116 - i * 25];
				return at(
					x,
					y,
					shape("M8 0H82Q78 34 60 34H30Q12 34 8 0z", i % 2 ? "#8fc4ee" : "#f7f3ea") +
						oval(45, 0, 37, 7, "#c98d4e") +
						line("M24 4V16M34 5V11M66 3V13", "#a8642c", 5),
				);
			})
			.join(""),
	);

	/** Somebody has thrown it over what lies on the board. */
	const draped = picture(
		"scarf over a secret",
		150,
		112,
		() =>
			// One end has slipped lower than the other.
			shape(
				"M12 14Q10 2 28 4Q74 10 122 2Q140 0 140 14Q136 50 146 76Q120 88 98 84Q66 104 42 98Q22 100 4 88Q16 50 12 14z",
				"#d9564f",
			) +
			shape("M12 14Q10 2 28 4Q74 10 122 2Q140 0 140 14Q76 26 12 14z", "#f08a7c") +
			line("M13 40Q60 54 104 42Q126 36 139 40M10 64Q50 82 96 64Q124 56 141 62", "#fff0dc", 8) +
			line("M48 20Q38 60 46 94M100 18Q92 52 100 82", "#a83a3a", 4),
	);

	/** No two things at home are equally large: they grow up from their board, or down from their hooks. */
	const uneven = (sizes: readonly number[], way: 1 | -1, things: readonly (Placed | Thing)[]) => {
		// A copy, because shift empties the list it takes from, and the caller's sizes are
		// read-only.
		const left = [...sizes];
		return things.map((one) => {
			// A ready Thing goes through as it is and uses up no factor, so the next factor falls
			// to the next plain entry.
			if (one instanceof Thing) return one;
			// When the factors run out, the remaining things keep their size. A factor of 0 would
			// stay 0, since only a missing one is replaced.
			const times = left.shift() ?? 1;
			// Growing about the middle would push both edges out, so the middle moves by nearly
			// half the growth. With size 100 and factor 1.3 the size becomes 130 and y rises by
			// 14.1 on a board; on hooks, 1.5 lowers it by 23.5.
			return { ...one, size: one.size * times, y: one.y + way * 0.47 * one.size * (times - 1) };
		});
	};

	/** By the end of its handle. */
	const hungBroom = picture("broom on its hook", 84, 84, () =>
		at(42, 42, at(-42, -42, markup(icon("broom", 84))), 1, -42),
	);

	const remote = picture(
		"remote control",
		40,
		100,
		() =>
			box(0, 0, 40, 100, "#39424e", 10) +
			disc(20, 17, 8, "#f0464d") +
			[38, 56, 74].map((y) => disc(12, y, 5, "#ffffff") + disc(28, y, 5, "#ffffff")).join(""),
	);

	/** The ox's head before his face, and behind it what he looks at. */
	const plays = posing(
		{ handL: [14, 128], handR: [58, 140], lean: 3, head: 4, crouch: 8 },
		{ face: "happy", watches: "right", carries: true },
	);
	// His right hand keeps the place it has in plays, 58, 140, where the phone is. The left one
	// goes up, and with it change lean, head, crouch and face.
	const caught = posing(
		{ handL: [96, 236], handR: [58, 140], lean: 7, head: 8, crouch: 14 },
		{ face: "shocked", watches: "right", carries: true },
	);

	/** She has come home too early, and takes it off him. */
	const unmasks = posing(
		{ handL: [134, 232], handR: [56, 26], lean: 6, head: 6, legL: -8, legR: 8 },
		{ face: "angry", looks: "left" },
	);

	// One object for three uses: he stands in the room, and fingersOver takes him once for each
	// hand.
	const husband = person("nan", "man", { clothes: "apron", top: "blue" }, { idle: plays, caught })
		.at(-128, -350)
		.scaled(1.3);

	const phone = thing("shouji", icon("mobile-phone", 96)).at(-52, -16).turned(-14);

	// Husband, phone, right fingers, mask, left fingers: in this order the phone lies in his hand,
	// the mask hides both, and the other hand still closes over the stick. The label of the mask
	// says phone, and refined is given the phone as well. There are 12 sought calls for the 12 of
	// the title.
	return {
		row: {
			configId: 5051,
			orderId: 9909,
			levelName: "婚后生活",
			title: "说好在家做牛做马？\n找出12样他偷懒的证据",
			time: 120,
			tipType: "D",
		},
		card: { at: [20, 100], width: 660 },
		...clickScene(Level5051, {
			lastWord: ["nv", "牛头没收！碗还得洗！", "woman"],
			marker: true,
			place: livingRoom({ without: ["picture", "plant", "sofa"], freeCorners: true }),
			things: [
				uneven(
					[1.5, 1.6],
					-1,
					onHooks(-368, -196, 360, 84, put(hungBroom, 0, 0), put("closed-umbrella", 0, 0)),
				),
				uneven(
					[1, 1.3, 0.9],
					1,
					onBoard(
						-366,
						-92,
						430,
						76,
						sought("薯条", "french-fries"),
						sought("耳机", "headphone"),
						sought("麻将", "mahjong-red-dragon"),
					),
				),
				thing("", sofa({ width: 420, height: 230, color: "#4f7fb5" })).at(-6, -62),
				onBoard(-96, -4, 430, 28, under(put(draped, 0, 2, 96), sought("遥控器", remote), "up")),
				inDepth(
					husband,
					person(
						"nv",
						"woman",
						{ clothes: "suit", top: "pink", holds: icon("briefcase", 100) },
						{ idle: unmasks },
					)
						.at(226, -350)
						.scaled(1.32),
					[
						thing("table", table({ width: 290, height: 104, cloth: "#fff3d6" })).at(76, -250),
						sought("没洗的碗", dirtyBowls, 50, -134, 72),
						sought("啤酒", "beer-mug", 102, -165, 66),
						sought("外卖", "takeout-box", 150, -166, 64),
					],
					[sought("扫地机", sweeper(), 20, -346, 124), put("cat", 20, -338, 96)],
					[put("bucket", -336, -300, 104)],
					under(put("basket", -286, -340, 140), sought("游戏机", "video-game", -286, -322, 80)),
					[sought("足球", "soccer-ball", -204, -352, 88)],
					under(put("yarn", 130, -340, 96), sought("漫画", "open-book", 130, -346, 62)),
				),
				phone,
				fingersOver(husband, "R"),
				refined(sought("手机", mask, -146, 8, 270), { item: "mobile-phone", also: phone }),
				fingersOver(husband, "L"),
				// She keeps it in her hand.
				thing("lifted", mask).at(2, 187).turned(12).scaled(1.05).inSight().hidden(),
				nearest("potted-plant", "wastebasket", "leafy-green"),
			],
		}),
	};
});
