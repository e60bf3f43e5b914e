/*
 * Describes level 4110 as data for the scene kit: an old fridge is opened, its mouldy food goes
 * into the bin, and then its inside is cleaned with tools. The builder prepares the pictures and
 * returns a config row, a card and what `barScene` makes of the place, things, items, voices and
 * lines. Three views share one list of things: the kitchen, the hidden close-up `bingxiangSpine`
 * and the hidden ending `2`. Cleaning runs through named patches, where a tool takes one patch
 * away and brings the next. Tool names, patch names and touch areas therefore have to agree across
 * the lists.
 */
import type { Picture } from "../../engine";
import { Level4110, TOOLS_4110 } from "../../game/subLevelCode4/Level4110";
import { cheer, give, handsOn, nod, posing, still, think } from "../kit/figures";
import { glow, lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { mouldy } from "../kit/soiled";
import { effect } from "../kit/sounds";
import { bananaPeel } from "../kit/things/bananaPeel";
import { paintPot, scraper, scrubbingBrush, sprayBottle, sprayCan, sprayGun } from "../kit/things/cleaners";
import { rag } from "../kit/things/rag";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { shadowUnder } from "../scene/groundShadows";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { group, Thing, thing } from "../scene/thing";
import { words } from "../scene/words";
import { toolItems, worker } from "../scene/worker";

/**
 * The order of the constants counts. `shut` is built from the sizes at once, and `pictures` reads
 * `filling` and `spores` while it is being made, so moving it above them would fail with an error
 * when the level is built.
 */
export default level(Level4110, () => {
	// Width of the fridge's body alone. The shut and open pictures are both 350 + 2 * 78 = 506
	// wide with the body moved in by `DOOR`, so it stays centred and does not jump when the door
	// opens. The paths of the half-open door write 350 out as their hinge, so they have to be
	// changed along with this value.
	const WIDE = 350;
	// Height of both fridge pictures. The inside is inset by 18 on each side, which leaves 314 by
	// 644. Shelves and door paths use fixed heights and do not follow a change here.
	const HIGH = 680;
	/** The open door needs as much room beside it, so that it stands where it stood. */
	const DOOR = 78;
	/** After ten years things have come to live in it, and one of them has opened the door from inside. */
	const shut = picture("fridge ajar", WIDE + 2 * DOOR, HIGH, () => {
		// The pupil sits 11 to the right of the middle and 8 below it, in both eyes alike, so that
		// the two look the same way. The white glint comes last, on top of it.
		const eye = (x: number, y: number) =>
			disc(x, y, 31, "#f5e04c") + oval(x + 11, y + 8, 9, 17, "#2a1a3c") + disc(x + 4, y - 10, 6, "#ffffff");
		// Painted from back to front: body, dark inside, glow, shelves, eyes, slime, then the
		// door. The door's free edge reaches left to 206, while the eyes end at 140 + 31 = 171, so
		// they peer out of the gap uncovered. The cobweb and the mushroom follow the door because
		// they grow on its outside; placed earlier, they would vanish behind it.
		return at(
			DOOR,
			0,
			[
				box(0, 0, WIDE, HIGH, "#6fa796", 26),
				box(18, 18, WIDE - 36, HIGH - 36, "#26304f", 16),
				glow(110, 250, 150, 230, "#7fd06a", 0.55),
				[360, 520].map((y) => box(18, y, WIDE - 36, 10, "#4d6a86", 4)).join(""),
				eye(66, 104),
				eye(140, 92),
				// The slime has got out before it.
				shape(
					"M18 640Q60 610 120 628Q190 612 214 640V662Q216 676 190 670Q170 664 160 676Q120 682 104 668Q80 662 60 676Q24 684 18 660z",
					"#9dbb4c",
				),
				line("M44 640Q90 628 130 640", "#c6da7f", 6),
				// The door comes towards us.
				shape("M350 22L226 2Q206 0 206 18V664Q206 682 226 678L350 656z", "#5f9484"),
				shape("M350 22L240 4Q222 2 222 20V662Q222 680 240 676L350 656z", "#a6d8c7"),
				shape("M350 22L240 4Q228 2 226 12L350 34z", "#d5efe6"),
				line("M222 226L350 234", "#6fa796", 6),
				line("M244 130V196M244 262V352", "#fffaf0", 13),
				at(252, 16, markup(icon("spider-web", 90))),
				at(246, 586, markup(icon("mushroom", 92))),
			].join(""),
		);
	});
	/** It has lived there for ten years, and wants to see the magnifying glass, too. */
	const tentacle = picture("tentacle round a magnifying glass", 420, 420, () => {
		// Stroked twice, 60 wide in dark and 48 in light, which leaves an outline of 6 on either
		// side. It starts at x = -30, outside the picture, so that the arm comes in from beyond
		// the edge. The magnifying glass is drawn before it, so the tentacle lies over the handle,
		// and the suckers shrink from 12 to 8 towards the tip.
		const way = "M-30 350Q70 420 170 350Q250 290 262 226Q262 176 216 178";
		return [
			hang(icon("magnifying-glass-tilted-left", 280), 180, 200),
			line(way, "#5d3f80", 60),
			line(way, "#8f63b8", 48),
			line("M-30 334Q66 396 158 334Q230 284 246 226", "#b48ad6", 9),
			[
				[24, 384, 12],
				[76, 388, 12],
				[126, 374, 12],
				[172, 346, 11],
				[212, 312, 10],
				[244, 274, 9],
				[262, 232, 8],
			]
				.map(([x, y, size]) => disc(x, y + 6, size, "#f3d9f7") + disc(x, y + 6, size / 2, "#b48ad6"))
				.join(""),
		].join("");
	});
	/** Seen from its inner side, with racks for bottles. */
	const openDoor = () =>
		shape("M0 14L70 44V636L0 666z", "#7fbdb6") +
		shape("M6 34L60 58V622L6 646z", "#eef8fa") +
		times(3, (i) => shape(`M6 ${210 + i * 160}L60 ${206 + i * 150}v30L6 ${246 + i * 160}z`, "#a9d4d8"));
	/** What lies in it are things of their own. */
	const opened = (web: boolean) =>
		picture(
			`open fridge ${web}`,
			WIDE + 2 * DOOR,
			HIGH,
			() =>
				at(DOOR + WIDE - 4, 0, openDoor()) +
				at(
					DOOR,
					0,
					box(0, 0, WIDE, HIGH, "#7fbdb6", 26) +
						box(18, 18, WIDE - 36, HIGH - 36, "#dff1f3", 16) +
						times(3, (i) => box(18, 180 + i * 160, WIDE - 36, 12, "#a9d4d8", 4)) +
						(web
							? at(206, 20, markup(icon("spider-web", 110)))
							: at(110, 300, markup(icon("sparkles", 130)))),
				),
		);

	// The back of the close-up, listed first in `bingxiangSpine` so that the patches, figures and
	// workers lie in front of it. The shelves at 300 and 580 divide it into three compartments;
	// the dirt is placed in the upper two and the figures stand at the bottom.
	const walls = picture(
		"fridge from inside",
		700,
		900,
		() =>
			box(0, 0, 700, 900, "#7fbdb6", 40) +
			box(26, 26, 648, 848, "#eef8fa", 26) +
			times(2, (i) => box(26, 300 + i * 280, 648, 18, "#b5dbe0", 6)) +
			oval(350, 52, 90, 12, "#FFF3C0"),
	);
	/** A patch of something on the wall, 250 wide. */
	const patch = (name: string, draw: () => string) =>
		thing(name, picture({ name, flat: true }, 250, 200, draw));
	// One outline for several stages: the dirt under the ice, the `grime` after thawing and the
	// paler `stain` after scraping. Since the shape stays the same, the spot seems to change and
	// not to be replaced by another.
	const blot = (color: string) =>
		shape("M30 60Q60 10 120 30T220 60Q250 110 200 160T80 170Q10 140 30 60z", color);
	// Uses the brown of `grime`, so that the dirt is already visible and stays put when the ice
	// goes. The colour of the ice ends in `aa`, about two thirds opaque; a solid colour would hide
	// what lies beneath.
	const frozen = () =>
		blot("#7a5230") +
		shape("M20 50L70 6L140 24L228 40L246 120L190 190L70 192L8 130z", "#bfe6f8aa") +
		line("M70 40l20 40M160 50l-16 50", "#ffffff", 7);
	/** Spots round the middle of a patch. */
	const round = (count: number, draw: (x: number, y: number, i: number) => string) =>
		times(count, (i) =>
			draw(125 + (10 + i * 6) * Math.cos(i * 2.4), 100 + (8 + i * 4.4) * Math.sin(i * 2.4), i),
		);
	// Radii cycle through 22, 27 and 32 and the colours alternate, so the foam looks uneven but
	// comes out the same at each drawing. The outermost bubble lies at most 88 from the middle and
	// has a radius of 27, 115 in all, which stays within the 125 to the patch's edge. Serves both
	// `suds` and `froth`.
	const suds = () => round(14, (x, y, i) => disc(x, y, 22 + (i % 3) * 5, i % 2 ? "#ffffff" : "#d6eefb"));
	// What the brush leaves in the upper left. The brush takes away `suds` and `stain` together,
	// because the cleaner adds its foam without removing the stain under it.
	const puddle = () => oval(125, 110, 92, 46, "#bfe3f5") + oval(100, 96, 24, 9, "#ffffff");
	// Same spiral as the foam, with one spot fewer and radii of 12, 16, 20 and 24. It is drawn on
	// the wall and again on the label of the spray bottle, so the player can match the remedy to
	// the trouble.
	const moulds = () => round(13, (x, y, i) => disc(x, y, 12 + (i % 4) * 4, i % 2 ? "#7fae5a" : "#5c8f45"));
	// A main zigzag and two branches, which start exactly on its bends at 110, 80 and 90, 120, so
	// that no gap shows. The filler and the paint repeat this path; all three have to be changed
	// together.
	const crack1 = () => line("M60 30L110 80L90 120L150 170M110 80L180 60M90 120L40 150", "#5d6470", 12);
	// Follows the crack at a width of 20 against its 12, so it covers the crack with 4 to spare on
	// each side.
	const filler = () => line("M60 30L110 80L90 120L150 170M110 80L180 60M90 120L40 150", "#b9a98c", 20);
	// Wider again, 30 over the 20 of the filler, so none of the filler shows at the edges. The
	// disc hangs just below the lower end of the path at 150, 170, as a drop that has run down and
	// still wants wiping.
	const paint = () =>
		line("M60 30L110 80L90 120L150 170M110 80L180 60M90 120L40 150", "#8fcfe8", 30) +
		disc(150, 184, 9, "#8fcfe8");

	/** For holes in the wall. */
	const filling = picture(
		"filling",
		110,
		110,
		() =>
			shape("M42 20H68L82 88H28z", "#e88a5a") +
			box(24, 84, 62, 14, "#b9a98c", 4) +
			box(46, 6, 18, 18, "#5087ff", 4) +
			box(38, 50, 34, 18, "#fff8e8", 4),
	);
	// The darker oval lies 5 lower than the lighter one and shows as the thickness of the lid. The
	// open bin further down uses the same icon at the same size of 190, so the bin stays still
	// when the lid goes.
	const lid = picture(
		"closed bin",
		190,
		190,
		() =>
			markup(icon("wastebasket", 190)) +
			oval(95, 28, 84, 24, "#4f5765") +
			oval(95, 23, 84, 24, "#7d879a") +
			box(77, 4, 36, 18, "#5d6470", 9),
	);

	/** What the spray is against. */
	const spores = picture("mould", 250, 200, moulds);
	// The keys are the tools' names, used again in `tool`, in `items` and, through this record, by
	// the four workers. As the key type is a plain string, the type checker accepts a misspelt
	// name, so a tool has to be renamed in all these places at once.
	const pictures: Readonly<Record<string, Picture>> = {
		喷枪: sprayGun(),
		上色剂: paintPot("#8fcfe8"),
		刷子: scrubbingBrush(),
		清新剂: sprayCan("#f59ac0", icon("hibiscus")),
		填充液: filling,
		去霉剂: sprayBottle("#6fb56a", spores),
		铲子: scraper(),
		清洁剂: icon("lotion-bottle"),
		抹布: rag(),
	};
	// Makes an item from a tool's name, the patch it works on, the patch that follows and a hint:
	// `喷枪` goes from `frozen` to `grime`. An array stands for several patches, and `undefined` for
	// none to take away. In `items` the result is spread first and `onto` written after it, so
	// that `FRIDGE` wins over a target the result may bring along.
	const tool = toolItems(pictures);
	/** A tool knows its place: it is taken anywhere in the fridge. */
	const FRIDGE = ["wuzi", "meiban", "chouqi", "podong"];

	// The cloth over the lid is drawn after the glass and hides its upper edge; its lower hem is a
	// wave, because each `T` in the path mirrors the curve before it. At 110 square it matches the
	// icons of the other food.
	const jam = picture(
		"jar of jam",
		110,
		110,
		() =>
			lit("#d8323c", (fill) => box(14, 30, 82, 76, fill, 20)) +
			box(14, 30, 82, 16, "#f3d9d2", 8) +
			box(20, 52, 9, 40, "#ff9a8f", 5) +
			shape("M10 32Q8 8 28 8H82Q102 8 100 32Q92 24 84 32T68 32T50 32T32 32T10 32z", "#fff6e4") +
			line("M20 26H90", "#4fa95f", 7) +
			hang(icon("strawberry", 44), 58, 72),
	);

	/** Nobody has torn off a leaf since. */
	const calendar = picture(
		{ name: "old calendar", tells: true },
		190,
		200,
		() =>
			line("M95 4L50 34M95 4L140 34", "#8a6a4a", 5) +
			box(8, 34, 174, 160, "#d9c08e", 6) +
			box(0, 28, 174, 160, "#fff3d6", 6) +
			box(0, 28, 174, 36, "#c8402f", 6) +
			line("M26 150H66M86 150H126M26 168H106", "#d0b48a", 7) +
			shape("M174 188L138 188L174 152z", "#e6cf9c"),
	);

	// The four bare `Thing` areas have the same centres as the patches and workers of the
	// close-up, for instance -160, 370 for `wuzi` and `frozen`, so they have to be moved together.
	// Patches for later stages start hidden at the place of the one they follow. The rag has one
	// entry for each place it wipes: the first carries its look and targets, the other two a hint
	// alone. Mouldy food is laid out in two columns, at -288 and -168, over four rows.
	return {
		row: {
			configId: 4110,
			levelName: "冰箱考古",
			title: "爷爷的冰箱，十年没打开！\n先扔掉过期的，再把里面洗干净",
			time: 240,
			tipType: "E",
		},
		card: { at: [-20, 130], width: 700 },
		...barScene(Level4110, {
			place: kitchen({ only: [], wall: "#f3e3c3" }),
			things: [
				motto("年年有剩", "wood"),
				thing("", calendar)
					.at(240, 440)
					.holding(words("十年前", 46, [150, 60], "#c8402f").at(0, -6)),
				shadowUnder(-192, -268, 330),
				moving("bingxiang_01", shut, { idle2: still({ shows: opened(true) }) }).at(-192, -270),
				thing("chu_shou", tentacle).at(-139, 50),
				person(
					"kao_gu",
					"woman-farmer",
					{ clothes: "overalls", top: "beige" },
					{
						// With both hands, and all her weight.
						idle: handsOn(
							posing(
								{ lean: -14, head: 6, legL: -26, legR: 12, crouch: 14 },
								{ face: "straining", watches: "left" },
							),
							{ left: [-62, -96], right: [-38, -124] },
						),
						looks: posing(
							{ handL: [-16, 70], handR: [72, 42], lean: 4 },
							{ watches: "left", thing: icon("magnifying-glass-tilted-left", 150), side: "left" },
						),
					},
				)
					.at(72, -410)
					.scaled(1.4),
				person(
					"ye_ye",
					"old-man",
					{ clothes: "tshirt", top: "white" },
					{
						idle: posing({ handL: [14, 104], handR: [14, 104], lean: -4, head: -6 }, { face: "toothless" }),
					},
				)
					.at(304, -284)
					.scaled(1.16),
				moving("lajitong1", lid, {
					idle2: still({
						shows: picture(
							"open bin",
							190,
							190,
							() => markup(icon("wastebasket", 190)) + oval(95, 24, 66, 15, "#4b4f5c"),
						),
					}),
				}).at(205, -495),
				new Thing("wuzi").at(-160, 370).size(250, 220),
				new Thing("chouqi").at(165, 370).size(250, 220),
				new Thing("podong").at(-160, 90).size(250, 220),
				new Thing("meiban").at(165, 90).size(250, 220),
				group(
					"bingxiangSpine",
					thing("", walls).at(0, 80),
					person(
						"kao_gu_li",
						"woman-farmer",
						{ clothes: "overalls", top: "beige", shadow: false },
						{ idle: think({ thing: icon("magnifying-glass-tilted-left", 100) }) },
					)
						.at(-150, -515)
						.scaled(0.84),
					person("ye_ye_li", "old-man", { clothes: "tshirt", top: "white", shadow: false }, { idle: nod() })
						.at(165, -515)
						.scaled(0.82),
					patch("frozen", frozen).at(-160, 370),
					patch("grime", () => blot("#7a5230"))
						.at(-160, 370)
						.hidden(),
					patch("stain", () => blot("#d8b98c"))
						.at(-160, 370)
						.hidden(),
					patch("suds", suds).at(-160, 370).hidden(),
					patch("wet", puddle).at(-160, 370).hidden(),
					patch("mould", moulds).at(165, 90),
					patch("froth", suds).at(165, 90).hidden(),
					patch("crack", crack1).at(-160, 90),
					patch("filler", filler).at(-160, 90).hidden(),
					patch("paint", paint).at(-160, 90).hidden(),
					thing(
						"stink",
						picture({ name: "stink", flies: true }, 200, 170, () =>
							times(3, (i) =>
								line(
									`M${40 + i * 60} 160Q${10 + i * 60} 120 ${40 + i * 60} 85T${40 + i * 60} 10`,
									"#a8bf5a",
									13,
								),
							),
						),
					).at(165, 370),
					thing("blossom", icon("hibiscus", 150)).at(165, 370).hidden(),
					worker("bx_wuzi", TOOLS_4110, pictures).at(-160, 370),
					worker("bx_meiban", TOOLS_4110, pictures).at(165, 90),
					worker("bx_chouqi", TOOLS_4110, pictures).at(165, 370),
					worker("bx_podong", TOOLS_4110, pictures).at(-160, 90),
				).hidden(),
				group(
					"2",
					thing("", opened(false)).at(-135, 138).scaled(1.2),
					person("bo_shi", "woman-farmer", { clothes: "overalls", top: "beige" }, { idle: cheer() })
						.at(-26, -300)
						.scaled(1.2),
					person(
						"lao_ye_ye",
						"old-man",
						{ clothes: "tshirt", top: "white" },
						{ idle: give({ thing: icon("steaming-bowl", 110), side: "left" }) },
					)
						.at(272, -300)
						.scaled(1.15),
				).hidden(),
			],
			items: {
				bingxiang: {
					by: "tap",
					onto: "bingxiang_01",
					hint: "点一下冰箱，打开它",
					says: [["kao_gu", "爷爷退后，我是学考古的！……开！"]],
				},
				lajitong: {
					by: "tap",
					onto: "lajitong1",
					hint: "点一下垃圾桶，打开盖子",
					says: [["kao_gu", "垃圾桶就位。各位国宝，请。"]],
				},
				"3milk": {
					look: mouldy(icon("glass-of-milk", 110)),
					at: [-288, 282],
					hint: "发霉的牛奶拖进垃圾桶，别喝",
					says: [["kao_gu", "牛奶。可以切片了。"]],
				},
				"4xigua": {
					look: mouldy(icon("watermelon", 110)),
					at: [-168, 282],
					hint: "发霉的西瓜拖进垃圾桶，别切",
					says: [["kao_gu", "西瓜。长毛了，比爷爷的头发还多。"]],
				},
				"5cai": {
					look: mouldy(icon("leafy-green", 110)),
					at: [-288, 122],
					hint: "发霉的青菜拖进垃圾桶，别炒",
					says: [["kao_gu", "白菜。一碰就碎，像古书。"]],
				},
				"6mianbao": {
					look: mouldy(icon("bread", 110)),
					at: [-168, 122],
					hint: "发霉的面包拖进垃圾桶，别砸脚",
					says: [["kao_gu", "面包。硬度十级，能盖房子。"]],
				},
				"7gupjiang": {
					look: mouldy(jam),
					at: [-288, -38],
					hint: "发霉的果酱拖进垃圾桶，别舔",
					says: [["kao_gu", "果酱？不，琥珀！里面有只蚂蚁！"]],
				},
				"8huanggua": {
					look: mouldy(icon("cucumber", 110)),
					at: [-168, -38],
					hint: "发霉的黄瓜拖进垃圾桶，别敷脸",
					says: [["kao_gu", "黄瓜？它刚才是不是动了？"]],
				},
				"9xiangjiaopi": {
					look: mouldy(bananaPeel()),
					at: [-288, -196],
					hint: "发霉的香蕉皮拖进垃圾桶，别踩",
					says: [["kao_gu", "香蕉皮化石。古人也会滑倒。"]],
				},
				"10rou": {
					look: mouldy(icon("cut-of-meat", 110)),
					at: [-168, -196],
					hint: "发霉的肉拖进垃圾桶，别解冻",
					says: [["kao_gu", "冻肉一块。初步判断：猛犸象。"]],
				},
				喷枪: { ...tool("喷枪", "frozen", "grime", "用喷枪的热气化开左上角的冰"), onto: FRIDGE },
				铲子: { ...tool("铲子", "grime", "stain", "冰化开后，用铲子铲掉左上角的脏东西"), onto: FRIDGE },
				清洁剂: { ...tool("清洁剂", undefined, "suds", "左上角的印子，挤上清洁剂"), onto: FRIDGE },
				刷子: { ...tool("刷子", ["suds", "stain"], "wet", "左上角有了泡沫，就用刷子刷"), onto: FRIDGE },
				"抹布>wuzi": {
					look: pictures.抹布,
					onto: ["wuzi", "chouqi"],
					hint: "左上角刷湿了，就用抹布擦干",
				},
				去霉剂: { ...tool("去霉剂", "mould", "froth", "右边的绿毛，用去霉剂喷"), onto: FRIDGE },
				"抹布>meiban": { hint: "绿毛喷过去霉剂，就用抹布擦掉" },
				清新剂: { ...tool("清新剂", "stink", "blossom", "右上角的臭味，用清新剂喷"), onto: FRIDGE },
				填充液: { ...tool("填充液", "crack", "filler", "左边的裂缝，用填充液填平"), onto: FRIDGE },
				上色剂: { ...tool("上色剂", "filler", "paint", "裂缝填平后，用上色剂涂一涂"), onto: FRIDGE },
				"抹布>podong": { hint: "裂缝涂好颜色，就用抹布抹匀" },
			},
			voices: {
				kao_gu: "woman",
				ye_ye: "oldMan",
				kao_gu_li: "woman",
				ye_ye_li: "oldMan",
				bo_shi: "woman",
				lao_ye_ye: "oldMan",
			},
			lines: {
				3: ["bo_shi", "发掘完毕！空的、亮的、香的！"],
				4: ["lao_ye_ye", "太好了！这碗剩面，有地方放了！"],
				32: ["kao_gu", "文物不能乱放！先打开垃圾桶。"],
				40: ["kao_gu_li", "铲不动！冻得像冰川。"],
				41: ["kao_gu_li", "一大坨还粘着呢，先铲下来！"],
				42: ["kao_gu_li", "干刷？会刷出火星的！"],
				43: ["kao_gu_li", "印子还在，光擦没用。"],
				44: ["ye_ye_li", "别擦！绿毛会搬家的。"],
				45: ["ye_ye_li", "擦裂缝？越擦越长！"],
				47: ["kao_gu_li", "擦冰？抹布先冻成标本了！"],
				48: ["ye_ye_li", "刚填平，别又给我擦没了！"],
				46: ["ye_ye_li", "缝还没填，颜色都漏到隔壁了！"],
				1001: effect("door", "4110_fridge"),
			},
		}),
	};
});
