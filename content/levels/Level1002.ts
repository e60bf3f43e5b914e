import { Level1002 } from "../../game/subLevelCode1/findSpotLevels";
import { carry, cry, handsOn, laugh, posing } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import { lyingFlat, plate } from "../kit/plate";
import { at, box, hang, line, oval, picture, shape } from "../kit/shapes";
import { table } from "../kit/things";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth, row } from "../scene/crowd";
import { before, findScene, hid, put } from "../scene/findScene";
import { fingersOver } from "../scene/landing";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1002, () => {
	/** Money flies away as soon as it is looked for: each envelope up there has wings. */
	const winged = picture("winged envelope", 130, 90, () => {
		const wing =
			shape("M40 46Q22 44 12 32Q4 20 2 4Q24 6 36 16Q48 26 48 46z", "#ffffff") +
			shape("M40 56Q20 58 10 46Q28 40 46 44z", "#e6eef8") +
			line("M8 12Q26 18 40 36M12 32Q26 34 40 42", "#b9c9de", 2.5);
		return (
			wing + at(130, 0, `<g transform="scale(-1 1)">${wing}</g>`) + hang(icon("red-envelope", 84), 65, 46)
		);
	});

	const string = picture("string of the lantern", 6, 70, () => box(0, 0, 6, 70, "#8a5a38"));

	/** Seen a little from above: there is room for the dishes. */
	const tableTop = picture(
		"top of the table",
		430,
		64,
		() =>
			shape("M44 0H386L430 54Q430 64 420 64H10Q0 64 0 54z", "#f0806a") +
			shape("M52 8H378L398 36H32z", "#f5a08a"),
	);

	/** The legs of somebody who sits on another one's shoulders. */
	const dangling = picture("legs over the shoulders", 150, 120, () =>
		[1, -1]
			.map((side) => {
				const x = (out: number) => 75 + side * out;
				return (
					// His knees are bent over them.
					line(`M${x(54)} 38Q${x(52)} 62 ${x(42)} 90`, "#5b92c9", 35) +
					line(`M${x(68)} 44Q${x(58)} 54 ${x(44)} 48M${x(66)} 54Q${x(58)} 61 ${x(48)} 58`, "#41719f", 4) +
					oval(x(40), 102, 21, 14, "#d8323c") +
					oval(x(40), 110, 20, 6, "#ffffff")
				);
			})
			.join(""),
	);

	/** It lies on a plate, as it is seen from a chair. */
	const dish = (what: IconName) => plate(lyingFlat(icon(what, 84)));

	/** He holds on to the feet before his chest. */
	const father = folk(
		"man-beard",
		120,
		-470,
		{ top: "navy", clothes: "tunic", hair: "black" },
		handsOn(posing({ legL: -6, legR: 6 }, { face: "straining", watches: "up left" }), {
			left: [72, -270],
			right: [168, -270],
		}),
	).scaled(1.04);

	return {
		row: {
			configId: 1002,
			levelName: "龙年大吉",
			title: "压岁钱飞走了！\n找出10个红包",
			time: 120,
			tipType: "D",
		},
		card: { at: [0, 100], width: 750 },
		scene: findScene({
			place: courtyard(),
			// What was in them.
			afterwards: {
				who: [
					person("grandfather", "man-white-hair", { clothes: "robe", top: "red" }, { idle: laugh() }).at(
						-95,
						-170,
					),
					person("grandmother", "old-woman", { clothes: "robe", top: "purple" }, { idle: laugh() }).at(
						95,
						-170,
					),
					thing("", icon("triangular-ruler", 130)).at(96, -250),
					thing("", icon("notebook", 150)).at(-70, -236).turned(14),
					thing("", icon("memo", 160)).at(20, -226).turned(-6),
					thing("envelope", icon("red-envelope", 290)).at(0, -390),
					person("boy", "boy", { build: "small", top: "yellow" }, { idle: cry() }).at(-230, -440).scaled(1.2),
					person("brother", "child", { build: "small", top: "green", hair: "brown" }, { idle: cry() })
						.at(230, -440)
						.scaled(1.2),
				],
				lastWord: ["boy", "里面怎么是寒假作业！", "boy"],
			},
			things: [
				put("black-cat", -196, 420, 136),
				// It has got one by the corner.
				hid(1, "red-envelope", 200, 436, 74, 18),
				before(put("rooster", 286, 434, 150)),
				hid(2, winged, -300, 316, 104, -12),
				hid(10, winged, 296, 250, 104, -14),
				thing("", string).at(176, 332),
				before(put("red-paper-lantern", 176, 258, 110)),
				beast("dragon", 4, -216, 610, posing({ lean: -3, head: -6 }, { watches: "left" })),
				// The dragon snaps at it.
				hid(3, winged, -306, 158, 112, 10),
				put("dove", 76, 430, 88),
				inDepth(
					hid(4, winged, 318, 104, 108, 16),
					folk(
						"man-white-hair",
						-300,
						-170,
						{ clothes: "robe", top: "red" },
						posing({ handL: [70, 40], handR: [128, 190], lean: 4 }, { face: "happy", watches: "right" }),
					),
					folk(
						"old-woman",
						-206,
						-205,
						{ clothes: "robe", top: "purple" },
						posing({ handL: [60, 120], handR: [60, 130], lean: 5 }, { face: "startled", watches: "right" }),
					),
					folk(
						"woman-curly-hair",
						304,
						-238,
						{ top: "orange", clothes: "gown", hair: "brown" },
						posing({ handL: [60, 170], handR: [60, 170], lean: 5 }, { face: "startled", watches: "up left" }),
					),
					[
						thing("table", table({ width: 340, height: 180, cloth: "#e0503c" })).at(-206, -350),
						thing("", tableTop).at(-206, -254).scaled(0.8),
						...row(
							-356,
							-56,
							-270,
							76,
							put(dish("dumpling"), 0, 0),
							"pot-of-food",
							hid(6, "red-envelope"),
							put(dish("moon-cake"), 0, 0),
						),
					],
					[
						// From father's shoulders he nearly gets it.
						folk(
							"boy",
							120,
							-122,
							{ build: "small", top: "yellow", hair: "black", shadow: false },
							posing(
								{ handL: [112, 226], handR: [60, 30], lean: 6, head: 4, legL: 0, legR: 0 },
								{ mouth: "grin", watches: "up left", carries: true },
							),
						).scaled(0.96),
						father,
						put(dangling, 120, -238, 180),
						...fingersOver(father),
						hid(5, winged, -38, 122, 118, -10),
					],
					carrying(
						folk(
							"girl",
							-84,
							-500,
							{ build: "small", top: "pink", clothes: "frock", hair: "black" },
							carry(),
						),
						{
							left: hid(9, "red-envelope", -4, 6, 66, -8),
						},
					),
					folk(
						"child",
						284,
						-496,
						{ build: "small", top: "green", hair: "brown" },
						posing(
							{ handL: [112, 220], handR: [104, 220], lean: 5, head: 5 },
							{ mouth: "grin", watches: "up left" },
						),
						cry(),
					),
					[hid(7, "red-envelope", -226, -460, 70, -20), put("dog", -176, -490, 124)],
					[hid(8, "red-envelope", -316, -410, 70, 12), put("potted-plant", -324, -456, 130)],
				),
				foreground("wrapped-gift", "peach", "firecracker", "tangerine", "red-paper-lantern"),
			],
		}),
	};
});
