/*
 * Sets up a level in which an onion is dressed up as fruit, question by question, to get past a
 * doorman. Small helpers wrap one picture in another: a vegetable gets a face, is enlarged, and
 * becomes a hat that hides the head of an ordinary person. From three short tables of heads, hair
 * and colours the code makes a named look for each mixture, so that a wrong choice stays visible
 * in the looks that follow. The scene holds the weeping onion and the dressed one as two separate
 * figures, the second hidden at first, and the questions refer to both by name.
 */
import type { Picture } from "../../engine";
import { Level4092 } from "../../game/subLevelCode4/Level4092";
import { combined } from "../kit/combined";
import {
	adore,
	cry,
	garment,
	greet,
	type Look,
	laugh,
	littleArm,
	littleLeg,
	shock,
	vanish,
} from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { houseFront } from "../kit/places";
import { at, box, disc, drawing, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { effect } from "../kit/sounds";
import { brickWall, door, leeks, signboard, spinach } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { handed } from "../scene/landing";
import { animal, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * The helpers below are constants of this callback and lean on each other in the order in which
 * they are written. `baldPineapple`, for example, has to exist before `HEADS`, which reads it at
 * once and not only when a look is made.
 */
export default level(Level4092, () => {
	// Heights grow downwards, so a curve pulled to 176 below its ends at 162 smiles, and one
	// pulled up to 156 above its ends at 174 weeps. The keys also serve as the type of every
	// `mouth` parameter, so a new mouth only has to be added here.
	const MOUTHS = { smiles: "M94 162Q112 176 130 162", weeps: "M94 174Q112 156 130 174" };

	// The eyes and the mouth have fixed places in a square of 230, which is why the heads handed
	// in are made at that size. When smiling, the pupils move 3 inwards on both sides; when
	// weeping they both move to the right, by 7. The mouth is part of the picture's name, which
	// keeps the two faces of one head apart.
	const face = (head: Picture, mouth: keyof typeof MOUTHS = "smiles") =>
		picture(
			`${head.name} that ${mouth}`,
			230,
			230,
			() =>
				hang(head, 115, 115) +
				disc(82, 128, 13, "#ffffff") +
				disc(142, 128, 13, "#ffffff") +
				// Whoever weeps looks over to the door.
				(mouth === "weeps"
					? disc(89, 126, 7.5, "#3a3340") + disc(149, 126, 7.5, "#3a3340")
					: disc(85, 131, 7, "#3a3340") + disc(139, 131, 7, "#3a3340")) +
				line(MOUTHS[mouth], "#3a3340", 6) +
				(mouth === "weeps" ? hang(icon("droplet", 40), 74, 160) + hang(icon("droplet", 34), 150, 172) : ""),
		);
	/** Without the air that icons keep below themselves. */
	const onGround = (mouth: keyof typeof MOUTHS) =>
		picture(`onion on the ground ${mouth}`, 230, 214, () => markup(face(icon("onion", 230), mouth)));
	// Each pair is the tip of a leaf, and all five leaves share one foot, from 72 to 98 at the
	// bottom. The two bends lie halfway between the tip and the middle at 85, 20 to either side:
	// for the tip at 12 they are at 68.5 and 28.5. The outer leaves come last and so lie over the
	// middle one.
	const leafy = picture("pineapple leaves", 170, 130, () =>
		[
			[85, 0],
			[40, 20],
			[130, 20],
			[12, 56],
			[158, 56],
		]
			.map(([x, y]) =>
				shape(`M${x} ${y}Q${(x + 85) / 2 + 20} 70 98 128H72Q${(x + 85) / 2 - 20} 70 ${x} ${y}z`, "#4fb66a"),
			)
			.join(""),
	);
	/** Large enough to hide the head below. */
	const large = (head: Picture) =>
		picture(`large ${head.name}`, 290, 290, () => at(0, 0, markup(head), 290 / 230));
	// Without an argument `mouth` is undefined, and the default of `face` makes it smile. The
	// dressed onion wears this head from the start and changes to the weeping one when it is
	// caught.
	const onionHead = (mouth?: keyof typeof MOUTHS) => large(face(icon("onion", 230), mouth));
	/** It has lost its leaves. */
	const baldPineapple = picture(
		"bald pineapple",
		230,
		230,
		() =>
			oval(115, 118, 92, 104, "#e0912c") +
			oval(115, 114, 86, 97, "#ffc14d") +
			[-66, -33, 0, 33, 66]
				.map((away) => {
					// The pattern is made of chords of a circle with radius 84, each `away` from
					// its centre and tilted by 45 degrees, hence the factor of about 0.707 on both
					// axes. For 0 the half length is 59.4, for 66 it is 36.7. An `away` beyond 84
					// would take the root of a negative number and put NaN into the path.
					const [half, off] = [Math.sqrt(84 * 84 - away * away) * Math.SQRT1_2, away * Math.SQRT1_2];
					// The 1.12 stretches the circle upright, since the fruit is taller (97) than
					// it is wide (86). With `away` 0 and `side` 1 the line runs from about (55.6,
					// 47.5) to (174.4, 180.5).
					const ends = (side: number) =>
						`M${115 + off - half} ${114 + 1.12 * side * (-off - half)}L${115 + off + half} ${114 + 1.12 * side * (-off + half)}`;
					// The second call flips the line top to bottom. Five distances thus give ten
					// lines, which cross as a lattice.
					return ends(1) + ends(-1);
				})
				.map((lines) => line(lines, "#dc8d2a", 5))
				.join(""),
	);
	// The keys of this table and of the next two become parts of the look names in `heads`, put
	// together as hair, head, colour: `leek_garlic_red`. Rename a key and each look built from it
	// gets another name. The three tables yield 3 + 3 * (1 + 3 * (1 + 3)) = 42 looks.
	const HEADS = {
		pineapple: baldPineapple,
		garlic: icon("garlic", 230),
		broccoli: icon("broccoli", 230),
	};
	// Hair alone, without a head in its name, is shown on the bald pineapple. `leek` and
	// `leek_pineapple` therefore look alike.
	const HAIR = { leek: leeks(), chili: icon("hot-pepper", 130), leaves: leafy };
	/** What the three drinks do to everything that he has on. */
	const COLOURS = { red: "#e2483c", milk: "#fff3bf", orange: "#ff8f2e" };
	// Without a colour the picture itself comes back, so `masked` can pass on its optional colour
	// without asking first.
	const dyed = (what: Picture, colour?: string) => (colour ? toned(what, colour, 0.45) : what);
	// The order matters: the head is dyed first, and only then gets its face, so eyes and mouth
	// keep their own colours. Hair is dyed by itself and hung at 145, the middle of the enlarged
	// head of 290, a little above its upper edge.
	const masked = (head: Picture, hair?: Picture, colour?: string): Look => ({
		hat: overHead(large(face(dyed(head, colour))), () => (hair ? hang(dyed(hair, colour), 145, -14) : "")),
	});
	/** A look for each head and each sort of hair, for both, and for both in each colour. */
	const heads = () =>
		Object.fromEntries([
			...Object.entries(HEADS).map(([name, head]) => [name, masked(head)] as const),
			...Object.entries(HAIR).flatMap(([name, hair]) => [
				[name, masked(baldPineapple, hair)] as const,
				...Object.entries(HEADS).flatMap(([one, head]) => [
					[`${name}_${one}`, masked(head, hair)] as const,
					...Object.entries(COLOURS).map(
						([colour, tint]) => [`${name}_${one}_${colour}`, masked(head, hair, tint)] as const,
					),
				]),
			]),
		]);
	/** The foot of a hen, where others have a hand. */
	const claw = picture(
		"claw of a hen",
		100,
		116,
		() =>
			line("M50 4V44M50 44L18 88M50 44V100M50 44L82 88", "#d98524", 21) +
			line("M50 4V44M50 44L18 88M50 44V100M50 44L82 88", "#f8b444", 15) +
			line("M18 88L10 102M50 100V113M82 88L90 102", "#5b3a26", 8) +
			line("M43 18H57M43 30H57", "#d98524", 4),
	);
	// Turning by 180 degrees around the corner throws the picture to the upper left of it. Placing
	// that corner at (130, 130) brings it back into the square, with the leaves pointing the other
	// way.
	const bunch = picture("spinach for a hand", 130, 130, () => at(130, 130, markup(spinach()), 1, 180));
	/** With an edge that is seen on a white card. */
	const whiteGloves = picture(
		"white gloves",
		140,
		140,
		() =>
			hang(toned(icon("gloves", 130), "#8492a8", 1), 70, 70, 1.07) +
			hang(toned(icon("gloves", 130), "#ffffff", 0.8), 70, 70),
	);
	// This is for the card of a choice only. On the figure itself each hand gets its own single
	// claw. The two copies hang 31 to either side of the middle at 75.
	const pairOf = (one: Picture) =>
		picture(`pair of ${one.name}`, 150, 130, () => hang(one, 44, 65, 0.8) + hang(one, 106, 65, 0.8));
	/** A pod as broad as a wardrobe, open like a jacket over three peas: the top one is his head. One hand bars the way. */
	const guard = (weeps = false) =>
		picture(
			`doorman in a pod${weeps ? " who weeps" : ""}`,
			340,
			440,
			() =>
				littleLeg(
					[
						[164, 340],
						[156, 370],
						[156, 404],
					],
					{ color: "#4c7f33", thick: 15, shoe: "#3a3340" },
				) +
				littleLeg(
					[
						[220, 340],
						[228, 370],
						[228, 404],
					],
					{ color: "#4c7f33", thick: 15, shoe: "#3a3340", toe: 1 },
				) +
				littleArm(
					[
						[262, 196],
						[346, 232],
						[300, 268],
					],
					{ color: "#4c7f33", thick: 14 },
				) +
				// The shell, with its stalk.
				shape(
					"M190 34Q196 14 216 2L230 12Q214 24 210 42Q292 96 284 220Q276 330 198 376Q190 381 182 376Q104 330 98 220Q92 96 172 44z",
					"#69ab48",
				) +
				shape("M192 66Q256 130 250 222Q244 306 190 350Q136 306 132 222Q126 130 192 66z", "#2c6532") +
				line("M118 150Q108 220 134 288", "#a5d77c", 8) +
				disc(191, 310, 33, "#83c04e") +
				disc(181, 300, 9, "#bfe58a") +
				disc(191, 244, 46, "#8fcb57") +
				disc(176, 228, 12, "#c7ea92") +
				disc(191, 150, 60, "#9ad660") +
				disc(156, 172, 9, "#c7ea92") +
				shape("M191 212L156 194Q150 214 156 234zM191 212L226 194Q232 214 226 234z", "#2b2630") +
				box(183, 204, 16, 18, "#4a4254", 5) +
				hang(icon("sunglasses", 108), 188, 142) +
				line(weeps ? "M168 190Q190 172 212 190" : "M172 188Q192 176 208 184", "#2f5a2a", 7) +
				hang(icon("billed-cap", 132), 196, 88) +
				(weeps ? hang(icon("droplet", 46), 156, 182) + hang(icon("droplet", 46), 226, 184) : "") +
				littleArm(
					[
						[118, 206],
						[62, 206],
						[52, 124],
					],
					{ color: "#5f9a3f", thick: 14, grasp: "open", thumb: -1 },
				),
		);
	/** It has wept for a while: two streams run down the path. */
	const tears = drawing(
		"pool of tears",
		430,
		150,
		() =>
			shape(
				"M18 62Q10 30 90 24Q180 4 280 20Q400 22 410 60Q420 84 372 92Q340 96 350 112Q352 132 318 130Q288 128 286 108Q262 98 214 104Q176 108 170 124Q158 146 124 140Q98 134 106 112Q100 98 66 94Q24 90 18 62z",
				"#5fb2dc",
			) +
			shape(
				"M26 58Q22 34 92 28Q180 10 278 25Q392 28 402 56Q404 74 364 84Q330 90 334 108Q326 122 304 114Q300 98 270 94Q214 92 176 100Q158 106 156 120Q136 132 118 120Q116 98 74 88Q30 82 26 58z",
				"#9fdcf5",
			) +
			line(
				"M330 46Q362 48 372 60M346 40Q352 40 356 42M60 60Q70 74 96 78M130 122Q138 122 142 114",
				"#f2fcff",
				6,
			),
	);
	/** On a stand, as in a tailor's window: without one it looks like somebody without a head. */
	const outfit = picture(
		"tunic on a stand",
		210,
		250,
		() =>
			box(99, 160, 12, 74, "#a8703f", 3) +
			oval(105, 236, 52, 11, "#8a5a34") +
			oval(105, 232, 52, 10, "#b98250") +
			box(92, 14, 26, 28, "#b98250", 5) +
			disc(105, 12, 11, "#8a5a34") +
			([-1, 1] as const)
				.map((side) => {
					// Mirrors a distance around 105, the middle of the picture: `x(40)` is 145 on
					// one side and 65 on the other. Both sleeves can share one drawing that way.
					const x = (away: number) => 105 + side * away;
					// The cuff follows the sleeve so that it lies on top. The tunic is hung after
					// both sides and covers the upper ends of the sleeves, so they need no neat
					// shoulder.
					return (
						line(`M${x(40)} 74L${x(64)} 96L${x(74)} 138`, "#c6d6ec", 28) +
						line(`M${x(62)} 142L${x(88)} 136`, "#8fa3bd", 9)
					);
				})
				.join("") +
			hang(garment({ clothes: "tunic", top: "#c6d6ec" }), 105, 126, 0.86) +
			line("M90 104H120M90 128H120M90 152H120", "#8fa3bd", 7),
	);
	// The two discs are 68 apart with radii of 44 and 60, so they overlap and melt into one body
	// with a waist. The stalk starts at 0 and reaches 8 into the upper disc, which begins at 16.
	const gourd = picture(
		"gourd",
		150,
		190,
		() => disc(75, 60, 44, "#8fc052") + disc(75, 128, 60, "#8fc052") + box(68, 0, 14, 24, "#6b4a2c", 5),
	);
	/** A peeled one, from the neck to the knees. */
	const banana = picture(
		"banana costume",
		240,
		230,
		() =>
			shape("M66 30Q52 150 104 222H136Q188 150 174 30z", "#ffd23f") +
			line("M120 60V210M88 70Q84 140 112 206M152 70Q156 140 128 206", "#eeb41f", 6) +
			box(104, 212, 32, 18, "#7a5230", 6) +
			shape("M60 20H180L166 66H74z", "#fff6d8") +
			// Its peel hangs down below his large head.
			shape("M74 62Q8 70 6 178Q48 158 92 80z", "#fff0b8") +
			shape("M74 56Q2 58 4 172Q26 110 92 74z", "#ffd23f") +
			shape("M166 62Q232 70 234 178Q192 158 148 80z", "#fff0b8") +
			shape("M166 56Q238 58 236 172Q214 110 148 74z", "#ffd23f"),
	);
	/** Long blades below a belt of blossoms, as worn in the tropics. */
	const grass =
		times(11, (i) => {
			// Blades start 10 apart at the belt and end 15.2 apart, so the skirt widens from 100
			// to 152 between the outer ones. Number 5 is the middle one, with both values at 0,
			// and hangs straight. The remainder by 3 makes the lengths 96, 104 and 112 take turns,
			// which gives the ragged hem.
			const [top, foot] = [-50 + i * 10, -76 + i * 15.2];
			return shape(
				`M${top - 7} 0H${top + 7}L${foot + 8} ${84 + (i % 3) * 8}L${foot} ${96 + (i % 3) * 8}L${foot - 8} ${82 + (i % 3) * 8}z`,
				i % 2 ? "#6cbf4f" : "#4f9f45",
			);
		}) +
		box(-60, -8, 120, 16, "#3f8a3f", 8) +
		times(
			5,
			(i) => disc(-44 + i * 22, 0, 11, i % 2 ? "#ff8fae" : "#fff0f4") + disc(-44 + i * 22, 0, 4, "#ffcf4a"),
		);
	// `grass` has its origin in the middle of the belt. Put at (90, 14), it reaches from 6 to 174
	// across and down to 126, so it just fits on this picture.
	const skirt = picture("grass skirt", 180, 130, () => at(90, 14, grass));
	// Only the banana is dyed; the skirt keeps its green, as it is put on after the colour was
	// chosen. The picture is 30 higher than the banana, because the longest blades end at 146 +
	// 112 = 258.
	const tropical = (colour: string) =>
		picture(
			`banana in a grass skirt ${colour}`,
			240,
			260,
			() => markup(dyed(banana, colour)) + at(120, 146, grass),
		);
	/** The costumes take the colour, too. */
	const costumes = () =>
		Object.fromEntries(
			Object.entries(COLOURS).flatMap(([name, colour]) => [
				[`gourd_${name}`, { wears: dyed(gourd, colour) }] as const,
				[`melon_${name}`, { wears: dyed(icon("watermelon", 190), colour) }] as const,
				[`banana_${name}`, { wears: dyed(banana, colour) }] as const,
				[`skirt_${name}`, { wears: tropical(colour) }] as const,
			]),
		);
	// The open and the closed door share these measures and also the same place in the scene. One
	// can then take over from the other without the frame moving.
	const gate = { style: "plain", width: 250, height: 410, color: "#4f9fa8" } as const;
	// The name of the icon is also the name of the thing, and the potato is later called by it
	// when it speaks. The icon is made at 230 because `face` places the eyes for that size, and
	// the whole is scaled down afterwards.
	const guest = (what: IconName, x: number) =>
		thing(what, face(icon(what, 230)))
			.at(x, -100)
			.scaled(0.54);

	/** They shine for the guests. */
	const BULBS = picture(
		"string of party bulbs",
		520,
		90,
		() =>
			line("M0 8Q130 76 260 30T520 14", "#7a4a3a", 5) +
			[
				[48, 32, "#ffd23e"],
				[112, 56, "#ff6f7d"],
				[180, 58, "#7fd070"],
				[248, 40, "#6cc4f5"],
				[316, 30, "#ffd23e"],
				[386, 40, "#ff6f7d"],
				[456, 42, "#7fd070"],
			]
				.map(
					([x, y, color]) =>
						disc(Number(x), Number(y) + 8, 15, `${color}`) + disc(Number(x) - 4, Number(y) + 3, 4, "#ffffff"),
				)
				.join(""),
	);

	return {
		row: {
			configId: 4092,
			levelName: "水果派对",
			title: "洋葱想参加水果派对！\n打扮成水果，骗过豌豆保安",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [10, -62], width: 750 },
		...selectScene(Level4092, {
			place: houseFront({ only: ["path"], time: "dusk", width: 1250 }),
			// The list goes from the back to the front. The open door comes first, then the hidden
			// party, then the closed door at the same spot, so the guests stand in the opening
			// once that one is gone. The dressed onion is wrapped twice by `handed`, first with
			// claws and then with spinach, all hidden at first. Those names start with the look
			// they belong to, and the glove colour of the `claws` look is the same as the fill of
			// the claw, so hand and arm match.
			things: (acts) => [
				// Fruit comes in by itself.
				thing("", icon("watermelon", 150)).at(505, -200),
				thing("", icon("pineapple", 170)).at(585, -180),
				thing("front", brickWall({ width: 520, height: 560, color: "#ffd2b0", joint: "#f5bd95" })).at(
					190,
					130,
				),
				thing("door2", door({ ...gate, open: true })).at(175, 60),
				group(
					"party",
					guest("eggplant", 0).at(0, -20),
					guest("potato", -56),
					guest("tomato", 56),
					thing("ball", icon("mirror-ball", 80)).at(0, 170),
				)
					.at(180, 20)
					.hidden(),
				thing("door1", door(gate)).at(175, 60),
				thing("", BULBS).at(180, 432),
				// Between him and the door.
				thing("notes", icon("musical-notes", 92)).at(-22, 240).turned(-8),
				thing("", icon("musical-note", 62)).at(342, 236),
				thing("banner", signboard({ style: "plaque", width: 330, height: 92 }))
					.at(180, 330)
					.holding(words("水果派对", 48, [290, 60], 0xffffff, "text")),
				nearer(
					animal(
						"wandou",
						guard(),
						{},
						{ idle_lose: cry(), salutes: greet() },
						{ weeps: { what: guard(true) } },
					)
						.at(190, -226)
						.scaled(1.16),
					1.02,
				),
				thing("", unlit(tears)).at(-146, -424).scaled(1.05),
				nearer(
					animal(
						"js",
						onGround("weeps"),
						{},
						{ idle: cry(), idle4092_2: adore(), "4092_3": vanish({ length: 0.8 }) },
						{ glad: { what: onGround("smiles") } },
					)
						.at(-158, -406)
						.scaled(2.2),
					1.12,
				),
				handed(
					handed(
						person(
							"ss",
							"man-bald",
							{
								skin: "light",
								clothes: "tunic",
								top: "white",
								animal: "onion",
								hat: overHead(onionHead(), () => ""),
							},
							{
								...acts("ss"),
								idle2: shock(),
								caught: cry({ look: { hat: overHead(onionHead("weeps")) } }),
							},
							{
								...heads(),
								...costumes(),
								claws: { gloves: "#f8b444" },
								gloves: { gloves: "white" },
								spinach: { gloves: "#3f9450" },
								red: { top: "red", gloves: "#f08a80" },
								milk: { top: "yellow", gloves: "#fff3bf" },
								orange: { top: "orange", gloves: "#ffc08a" },
							},
						),
						thing("claws left", claw).at(0, -34).scaled(0.8).hidden(),
						thing("claws right", claw).at(0, -34).scaled(0.8).hidden(),
					),
					thing("spinach left", bunch).at(0, -34).scaled(0.66).hidden(),
					thing("spinach right", bunch).at(0, -34).scaled(0.66).hidden(),
				)
					.at(-176, -226)
					.scaled(1.16)
					.hidden(),
			],
			speaker: "ss",
			questions: [
				{
					hint: "地上的传单给洋葱，让它看看",
					found: { look: icon("page-facing-up", 130), at: [170, -400], onto: "js" },
				},
				{
					hint: "地上的衣服给洋葱，长出手脚",
					found: { look: outfit, at: [170, -400], onto: "js" },
				},
				{
					hint: "选“菠萝头”，先套上",
					asks: "还是洋葱头！换个什么头？",
					choices: [
						{ look: face(baldPineapple), plays: laugh(), says: "菠萝头！……可怎么是秃的？" },
						{ look: face(icon("garlic", 230)), plays: shock(), says: "大蒜配洋葱……能去烧烤摊了。" },
						{ look: face(icon("broccoli", 230)), plays: shock(), says: "西兰花头……像刚烫了头发。" },
					],
				},
				{
					hint: "选“菠萝叶”，头上不秃",
					asks: "水果头上，都长着什么？",
					choices: [
						{ look: leeks(), says: "大葱是我表弟，一看就是菜！" },
						{ look: "hot-pepper", says: "头顶冒火！我是火锅吗？" },
						{ look: leafy, plays: laugh(), says: "菠萝叶！今年最流行。" },
					],
				},
				{
					hint: "选“白手套”，好握手",
					asks: "进门要握手！换双什么手？",
					choices: [
						{ look: pairOf(claw), plays: shock(), says: "鸡爪？一握手，就被人啃了！" },
						{
							look: whiteGloves,
							plays: laugh(),
							says: "白手套！握完手，没人想哭。",
						},
						{ look: spinach(), plays: shock(), says: "菠菜手……一握就蔫了。" },
					],
				},
				{
					hint: "选“香蕉奶昔”，染成奶黄色",
					asks: "这身衣服一看就是洋葱皮。换个色！",
					choices: [
						{ look: "tomato", says: "红了！番茄到底算不算水果？" },
						{
							look: combined(icon("glass-of-milk", 130), [icon("banana", 66), 34, 36]),
							says: "奶黄奶黄的，甜到心里！",
						},
						{ look: "carrot", says: "橙色……兔子在看我。" },
					],
				},
				{
					hint: "选“香蕉装”，窄门钻得过",
					asks: "门好窄！穿哪身水果钻进去？",
					choices: [
						{ look: gourd, says: "葫芦？葫芦是菜啊！" },
						{ look: "watermelon", says: "太圆了……我卡在门口了！" },
						{ look: "banana", says: "香蕉装！剥开也是我。" },
					],
				},
				{ hint: "地上的草裙给它，系上就进门", found: { look: skirt, at: [20, -300], onto: "ss" } },
			],
			voices: { js: "boy", ss: "boy", wandou: "man", party: "girl", potato: "boy" },
			lines: {
				1: ["js", "水果派对……从来不请我。"],
				2: ["wandou", "洋葱不许进！你一来，大家都哭。"],
				3: ["js", "今晚有舞会！我也想去！"],
				4: ["ss", "有手有脚了！现在，变成水果！"],
				410: ["wandou", "大蒜也算水果？"],
				411: ["wandou", "西兰花，菜市场在对面！"],
				412: ["wandou", "头上怎么长了大葱？"],
				413: ["wandou", "头上怎么长了辣椒？"],
				415: ["wandou", "哪种水果长鸡爪？"],
				417: ["wandou", "这手……是菠菜吧？"],
				418: ["wandou", "红成这样，是番茄吧？"],
				420: ["wandou", "橙成这样，是胡萝卜吧？"],
				10: ["wandou", "站住！……呜……我一流泪就知道是你！"],
				11: ["party", "欢迎！你是……新来的香蕉菠萝？"],
				13: ["ss", "您好，我是热带来的。"],
				15: ["potato", "嘘！其实……我是土豆。"],
				16: ["ss", "这派对，一个水果都没有？！"],
				12: effect("sigh", "4092_12"),
				14: effect("cheer", "4092_14"),
			},
		}),
	};
});
