/*
 * Builds a level in which a catfish is made presentable step by step until he can knock at a
 * girl's door. SVG markup is turned into pictures, the pictures become placed things with looks
 * and gestures, and selectScene joins these with ten questions in order: three things to find,
 * five picks out of three, then two more to find. The parts meet by name: a question's onto, the
 * speaker and the keys of voices refer to names given in the list of things. The fish's looks
 * build on one another, so a later look may have to undo an earlier one.
 */
import type { Picture } from "../../engine";
import { Level4063 } from "../../game/subLevelCode4/Level4063";
import { animalEye } from "../kit/animalEye";
import { combined } from "../kit/combined";
import {
	adore,
	breathe,
	cheer,
	hit,
	lowHat,
	nod,
	portrait,
	posing,
	shock,
	sulk,
	watching,
	wholePerson,
	wig,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { doorFront } from "../kit/places";
import { at, box, disc, dots, hang, light, line, markup, oval, picture, shape } from "../kit/shapes";
import { board, door, drape, eyeDrops, houseWindow, signboard, television, tweezers } from "../kit/things";
import { hairTonic } from "../kit/things/hairTonic";
import { kettle } from "../kit/things/utensils";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { nearer } from "../scene/tall";
import { hittable, type Thing, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";
import { words } from "../scene/words";

/**
 * Everything below is local to this function, and the drawings lean on one another, so a picture
 * must be declared before code that runs at once uses it: SUIT calls combined immediately, for
 * instance. The class handed over here is also the one given to selectScene and to taps, whose
 * strings "goes", "reads" and "knocks" name its methods; renaming one of those means changing the
 * string too.
 */
export default level(Level4063, () => {
	// The base drawing of the fish, reused at two scales: 1.38 turns 250 by 330 into about 345 by
	// 455 for him, and 0.42 turns it into about 105 by 139 for his brother, which fits the 120 by
	// 150 picture from its offset of 4. Later markup is painted over earlier markup, hence the
	// order: tail and fins, body, belly, head, eyes, mouth, whiskers. Moving the body up in the
	// chain would cover his face. The pearls further down use these same coordinates, so a change
	// of his chest must be followed there.
	const drawn = picture(
		"drawn catfish",
		250,
		330,
		() =>
			// His tail lies behind him on the ground, and a fin stands on his head.
			shape(
				"M136 296Q190 306 206 268Q214 290 246 280Q238 300 246 326Q216 312 202 322Q166 336 120 322z",
				"#55677c",
			) +
			line("M212 296L236 290M210 306L238 316", "#43536a", 4) +
			shape("M104 44Q112 2 156 6Q144 20 150 46z", "#55677c") +
			shape("M62 186Q10 196 2 248Q20 240 28 252Q44 240 54 250Q66 242 78 232z", "#5d7086") +
			// The other fin is held out to the door.
			shape(
				"M180 196Q206 196 226 172Q238 164 250 164Q244 174 250 182Q240 188 248 200Q238 206 242 218Q214 240 180 238z",
				"#5d7086",
			) +
			line(
				"M56 206Q28 216 16 240M60 218Q44 226 36 242M196 210Q222 204 240 176M200 224Q226 216 240 198",
				"#495a70",
				4,
			) +
			shape("M125 328Q62 328 64 262Q66 216 44 150H206Q184 216 186 262Q188 328 125 328z", "#6b7e94") +
			shape("M125 320Q82 318 84 262Q86 214 92 176H158Q164 214 166 262Q168 318 125 320z", "#eaf0f4") +
			line("M96 226Q125 236 154 226M92 254Q125 264 158 254M96 282Q125 292 154 282", "#ccd7e0", 5) +
			oval(125, 112, 116, 82, "#66798f") +
			oval(125, 106, 114, 76, "#7d91a7") +
			oval(108, 54, 58, 14, "#9db0c3") +
			dots("#62758b", 6, [
				[34, 92],
				[46, 72],
				[30, 110],
				[204, 72],
				[216, 92],
				[220, 112],
				[190, 58],
			]) +
			oval(125, 150, 84, 36, "#94a8bb") +
			[98, 190]
				.map((x) => disc(x, 84, 25, "#55677c") + animalEye(x, 86, 23, { looks: [0.9, 0.2], iris: "#3f6f86" }))
				.join("") +
			line("M72 138Q150 188 214 130", "#3a4757", 8) +
			line("M106 172Q144 182 180 166", "#7d91a7", 6) +
			oval(62, 130, 13, 8, "#e79aa0") +
			oval(222, 122, 10, 8, "#e79aa0") +
			line(
				"M58 124Q22 96 3 122M60 140Q26 140 6 176M192 124Q228 96 247 122M190 140Q224 140 244 176",
				"#3a4757",
				7,
			) +
			line("M104 178Q98 196 86 202M146 178Q152 196 164 202", "#3a4757", 5),
	);
	/** As large as the door, or nearly. */
	const catfish = picture("catfish", 345, 455, () => at(0, 0, markup(drawn), 1.38));
	/** Its knob is on his side. */
	const closedDoor = picture(
		"closed door",
		270,
		470,
		() =>
			`<g transform="translate(270 0) scale(-1 1)">${markup(door({ width: 270, height: 470, color: "#c9805a" }))}</g>`,
	);
	/** It sits on the sill, its tail hanging down, and looks at what happens below. */
	const sittingCat = (fur: string, shade: string) =>
		picture(
			`sitting cat ${fur}`,
			130,
			210,
			() =>
				line("M30 138Q2 150 12 178Q18 200 36 196", shade, 15) +
				shape("M34 66Q12 104 18 146Q22 152 60 152H100Q112 120 96 74z", fur) +
				shape("M62 96Q56 128 62 152H100Q108 124 98 92z", light(fur, 0.16)) +
				line("M78 118V148", shade, 4) +
				oval(70, 149, 15, 8, light(fur, 0.3)) +
				oval(94, 149, 14, 8, light(fur, 0.3)) +
				shape("M34 44L30 2L62 20H82L116 6L112 50z", fur) +
				shape("M40 30L38 15L52 24zM106 32L108 18L94 25z", "#e58f8a") +
				oval(74, 52, 45, 36, fur) +
				line("M66 19V30M76 18V31M86 20V30", shade, 5) +
				oval(84, 69, 20, 14, light(fur, 0.5)) +
				[62, 98].map((x) => animalEye(x, 54, 13, { looks: [0.4, 0.9], iris: "#c9a020" })).join("") +
				shape("M78 63H90L84 70z", "#e8646b") +
				line("M84 70v4M76 76q5 4 8 -1q4 5 9 0", "#4b2a20", 3),
		);
	/** Through the door one can see who lives there. */
	const PANE = picture(
		"pane",
		150,
		140,
		() =>
			box(0, 0, 150, 140, "#8a5238", 14) +
			box(10, 10, 130, 120, "#ffe9a8", 8) +
			hang(portrait("girl", 110), 75, 78),
	);
	/** With the necklace that his neighbour, the mussel, has lent him. */
	const PEARLED = picture("catfish with pearls", 345, 455, () => {
		// Nine points along a parabola, 17 apart, centred on x 125, the middle of the 250 wide
		// drawing. As y grows downwards, the largest y is the lowest point: i = 4 gives (125,
		// 224), while the ends, i = 0 and i = 8, rise by 2.4 * 16 to (57, 185.6) and (193, 185.6).
		// The const assertion keeps each point a pair instead of a list of any length.
		const pearls = Array.from({ length: 9 }, (_, i) => [57 + 17 * i, 224 - 2.4 * (i - 4) ** 2] as const);
		// The pearls are joined to the unscaled drawing first, so that the factor 1.38 moves and
		// enlarges them along with him; added outside, they would be too small and too near the
		// top left corner. The same points are drawn twice, size 12 in brown and then size 9 in
		// cream, which leaves a dark rim. The picture measures the same as the plain catfish, so
		// exchanging the two doesn't change his size.
		return at(0, 0, markup(drawn) + dots("#d9a24e", 12, pearls) + dots("#fff1d6", 9, pearls), 1.38);
	});
	/** He has come straight from the river. */
	const trail = picture("wet trail", 460, 330, () =>
		[
			[250, 40, 120],
			[190, 110, 70],
			[250, 170, 84],
			[150, 226, 96],
			[70, 296, 66],
		]
			.map(
				([x, y, r]) =>
					oval(x, y + 3, r, r * 0.3, "#6fa9c6") +
					oval(x + r * 0.6, y + r * 0.16 + 3, r * 0.5, r * 0.17, "#6fa9c6") +
					oval(x, y, r, r * 0.29, "#9fd0e6") +
					oval(x + r * 0.6, y + r * 0.16, r * 0.5, r * 0.16, "#9fd0e6") +
					oval(x - r * 0.25, y - r * 0.08, r * 0.5, r * 0.08, "#e4f5fc") +
					oval(x + r * 0.66, y + r * 0.15, r * 0.22, r * 0.05, "#d3ecf7") +
					oval(x - r * 1.12, y + r * 0.2, r * 0.1, r * 0.04, "#9fd0e6"),
			)
			.join(""),
	);
	/** It says who is welcome. */
	const mat = picture(
		"doormat",
		300,
		84,
		() =>
			shape("M26 0H274L300 84H0z", "#a8683c") +
			shape("M38 9H262L280 75H20z", "#d99a5c") +
			hang(icon("paw-prints", 66), 150, 42),
	);
	/** His eyes sit so high that a hat must stand above them. */
	const above = (hat: Picture) =>
		lowHat(
			hat.air ?? 0,
			picture(`${hat.name} above`, hat.width, hat.height + 130, () => markup(hat)),
		);
	// The bottle begins at y 18 and the cap ends at y 20, so they overlap by 2 and no gap shows
	// between them. The white disc at (42, 74) is the exact middle of the blue label, which starts
	// at (14, 54) and measures 56 by 40: move one and the other must follow.
	const BLEACH = picture(
		"bleach",
		84,
		110,
		() =>
			box(30, 0, 26, 20, "#f0464d", 5) +
			shape("M28 18H58Q80 28 80 48V98Q80 110 68 110H16Q4 110 4 98V48Q4 28 28 18z", "#eef3f8") +
			box(14, 54, 56, 40, "#5bb4ec", 8) +
			disc(42, 74, 13, "#ffffff"),
	);
	// The white disc is smaller and sits 8 higher than the pink one beneath it. Its lower edge is
	// at 48 + 38 = 86, that of the pink one at 98, so a pink rim of 12 shows below and almost none
	// above.
	const PUFF = picture(
		"powder puff",
		100,
		100,
		() => disc(50, 56, 42, "#ffb8cc") + disc(50, 48, 38, "#fff0f4") + oval(50, 40, 26, 9, "#ff7aa5"),
	);
	// Used twice: as the thing to pick in the question about his belly, and as what he wears in
	// the look xiongji. A change here shows in both places, which keeps what was picked and what
	// he wears alike.
	const MUSCLES = picture(
		"vest with muscles",
		120,
		130,
		() =>
			shape("M20 0H42Q60 30 78 0H100L106 42Q92 56 98 130H22Q28 56 14 42z", "#f2b27c") +
			line("M60 44V70M28 46Q32 76 60 70Q88 76 92 46M60 78V122M40 92H80M40 110H80", "#b56f3a", 6),
	);
	/** His little brother, with his bottle. */
	const BABY = picture(
		"baby catfish",
		120,
		150,
		() => at(4, 4, markup(drawn), 0.42) + hang(icon("baby-bottle", 50), 96, 100),
	);
	// Dots without any ground behind them, so that his skin shows between them when he wears this.
	// It has the measures of the bath towel, 190 by 150, and the points stay clear of the edges so
	// that no dot is cut off.
	const RASH = picture("rash", 190, 150, () =>
		dots("#e8505b", 9, [
			[20, 30],
			[70, 12],
			[120, 40],
			[172, 20],
			[44, 76],
			[96, 92],
			[150, 84],
			[26, 128],
			[128, 134],
		]),
	);
	/** He is wrapped in it from fin to fin, one corner tucked in. */
	const TOWEL = picture(
		"bath towel",
		190,
		150,
		() =>
			shape("M8 10Q95 30 182 10Q176 76 180 138Q95 158 10 138Q14 76 8 10z", "#7cc6f2") +
			line("M12 120Q95 140 178 120", "#ffffff", 9) +
			line("M122 24Q112 84 120 146", "#5aa9dc", 5) +
			line("M12 14Q95 34 178 14", "#a9dcf8", 6),
	);
	/** As it lies there: folded twice, with its stripes and its fringe. */
	const FOLDED = picture(
		"folded bath towel",
		170,
		112,
		() =>
			box(6, 58, 158, 46, "#5aa9dc", 20) +
			box(2, 10, 162, 56, "#7cc6f2", 22) +
			[112, 130].map((x) => box(x, 10, 9, 56, "#ffffff")).join("") +
			[112, 130].map((x) => box(x, 66, 9, 38, "#d9ecf8")).join("") +
			line("M26 40H98", "#a9dcf8", 5) +
			line("M164 18h6M164 28h6M164 38h6M164 48h6M164 58h6M162 76h7M162 86h7M162 96h7", "#e4f5fc", 4),
	);
	/** A mussel has made them. */
	const PEARLS = picture("string of pearls", 120, 120, () => {
		// Eleven pearls on a circle of radius 45 around (60, 60), the middle of the picture.
		// Neighbours end up about 25 apart.
		const pearls = Array.from({ length: 11 }, (_, i) => {
			// The share of a full turn, in radians. Dividing by the number of pearls, not by one
			// less, keeps the last from landing on the first: i = 10 stops at about 327 degrees,
			// one step short of the start.
			const turn = (i / 11) * 2 * Math.PI;
			// Sine for x and minus cosine for y start the ring at the top and run it clockwise,
			// since y grows downwards: i = 0 gives (60, 15), and i = 3, at about 98 degrees, gives
			// roughly (104.5, 66.4), on the right.
			return [60 + 45 * Math.sin(turn), 60 - 45 * Math.cos(turn)] as const;
		});
		// Shifted a little to the left and up, so that the light seems to fall from there: the top
		// pearl at (60, 15) gets its shine at (57, 11).
		const shines = pearls.map(([x, y]) => [x - 3, y - 4] as const);
		// Three full layers, not pearl by pearl: otherwise the dark rim of one pearl would be
		// painted over the light part of the neighbour before it.
		return dots("#8f7aa6", 28, pearls) + dots("#f3e2ee", 21, pearls) + dots("#ffffff", 8, shines);
	});
	/** Grandfather's, with a patch. */
	const SUIT = combined(icon("coat", 290), [icon("adhesive-bandage", 54), 58, -62]);
	/** Below his mouth, and filled with fish. */
	const SUIT_ON_HIM = picture("coat on a catfish", 290, 400, () =>
		at(0, 110, markup(SUIT) + shape("M109 54Q145 42 181 54L143 119z", "#94a8bb")),
	);
	// The entry after the television is a picture with its offset, as with the patch on the coat.
	// The set is drawn switched on, with the vampire over it. The choice that shows this picture
	// also plays the fright defined next.
	const HORROR = combined(television({ width: 150, on: true }), [wholePerson("man-vampire", 96), 0, 10]);
	/** He jumps, and is thinner when he comes down. */
	const frightened = shock({ thing: null });

	/** Whoever can't wait pulls him to the door. */
	const urged = (fish: Thing) => taps(hittable(nearer(fish, 1.04)), Level4063, "goes", "", { anyhow: true });

	// The result of selectScene is spread last, so a key of the same name in it would replace row
	// or card. In the questions, a hint names its answer in words alone, such as the kettle, the
	// clock or the knife; whoever exchanges or rewrites choices must adjust the hint too. The keys
	// of lines are whole numbers, which JavaScript enumerates in ascending order, not as written
	// here: 22 stands before 2 in the text but comes after it in a loop.
	return {
		row: {
			configId: 4063,
			levelName: "鲶鱼男友",
			title: "小鲶鱼爱上了岸上的姑娘！\n把他变成男朋友",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
			isAi: 1,
		},
		card: { at: [0, -10], width: 700, without: ["2chuanlian", "2nianyubaobao", "4xiulianshouce"] },
		...selectScene(Level4063, {
			place: doorFront({ only: [] }),
			// The open and the closed door share their place and size, so one can replace the
			// other without a jump; the closed one is mirrored within its own width of 270, a
			// point at x 250 landing at 20. For the fish, acts is spread first so that reads and
			// knocks here win over entries of the same name. Hats pass through above, which adds
			// 130 empty units below them: one 90 high becomes 220. Two looks name the plain
			// catfish again, to take the pearls off under the tie and the towel.
			things: (acts) => [
				thing("menkai", door({ width: 270, height: 470, color: "#c9805a", open: true }))
					.at(190, 30)
					.hidden(),
				person(
					"girl",
					"girl",
					{ clothes: "frock", top: "rosy" },
					{
						idle: posing({ handL: [8, 40], handR: [8, 46] }),
						idle_win: adore(),
						idle_lose: cheer({ thing: icon("pot-of-food") }),
						noodles: sulk({ thing: icon("steaming-bowl", 130) }),
					},
				)
					.at(200, -200)
					.scaled(0.95),
				thing("", trail).at(-150, -385),
				thing("", mat).at(195, -245),
				thing("", houseWindow({ width: 320, height: 230, color: "#f6b8cf" })).at(-170, 424),
				thing("", board({ width: 330 })).at(-170, 300),
				// They wonder who that is down there.
				thing("", sittingCat("#59577a", "#3d3b58")).at(-248, 356).inSight(),
				animal(
					"listener",
					"cat",
					{ size: 128, shadow: false },
					{ idle: watching("down left", breathe()) },
				).at(-100, 304),
				taps(
					thing("sign", signboard({ width: 290, height: 136, style: "wall" }))
						.at(196, 365)
						.holding(words("征男友", 62, [240, 84], 0xd8345f)),
					Level4063,
					"reads",
					"",
					{ anyhow: true },
				),
				taps(
					thing("door", closedDoor).at(190, 30).holding(thing("", PANE).at(0, 90)),
					Level4063,
					"knocks",
					"",
					{ anyhow: true },
				),
				urged(
					animal(
						"nianyujing",
						catfish,
						{ size: 430, hand: [0.46, -0.06] },
						{ ...acts("nianyujing"), reads: nod({ thing: icon("open-book") }), knocks: hit() },
						{
							shuihu: { hat: above(wig("man-curly-hair")) },
							shengfa: { hat: above(icon("deciduous-tree", 190)) },
							guahu: { hat: above(icon("adhesive-bandage", 90)) },
							zhenzhu: { what: PEARLED },
							zengbai: { wears: RASH },
							piaobai: { wears: icon("bubbles", 100) },
							yanyao: { hat: above(eyeDrops()) },
							fenpu: { hat: above(icon("cloud", 120)) },
							// The pearls are below it.
							shizhong: { what: catfish, wears: icon("necktie", 160) },
							dao: {},
							jiu: { hat: above(icon("dizzy", 100)) },
							niezi: { hat: above(icon("adhesive-bandage", 90)) },
							shengzi: { wears: icon("knot", 110) },
							xiongji: { wears: MUSCLES },
							kongbu: {},
							yujin: { what: catfish, wears: TOWEL },
							laoyifu: { wears: SUIT_ON_HIM },
						},
					)
						.at(-190, -232)
						.scaled(0.5),
				),
				// He listens there.
				thing("didi", BABY).at(308, -212).hidden(),
				// Not a scale is left there.
				thing("shine", icon("sparkles", 100)).at(-160, -130).hidden(),
				animal("mao", "cat", { size: 165 }, { idle: adore() }).at(10, -215).hidden(),
			],
			speaker: "nianyujing",
			questions: [
				{
					hint: "点一下门上的粉色小窗帘，看看是谁",
					found: {
						look: drape({ width: 160, height: 146, color: "#ff9fb8", rod: "#9c6d45" }),
						at: [190, 120],
					},
				},
				{
					hint: "抱奶瓶的小鲶鱼拖到门上，问她的名字",
					found: { look: BABY, at: [-300, -360], onto: "door" },
				},
				{
					hint: "地上翻开的书给大鲶鱼，照着变",
					found: { look: icon("open-book", 130), at: [60, -340], onto: "nianyujing" },
				},
				{
					hint: "头上光光的，选水壶",
					asks: "头上光光的！我是鱼，一干就什么都不长……",
					choices: [
						{ look: kettle(), says: "浇点水……长出来了！还是卷的！" },
						{ look: hairTonic(), says: "长出一棵树！她家的猫要爬上来了！" },
						{ look: "razor", says: "刮胡子的？哎哟，头皮刮破了！" },
					],
				},
				{
					hint: "脸灰灰的，选那串珍珠",
					asks: "脸灰灰的，可我一擦药就过敏！",
					choices: [
						{ look: PEARLS, plays: cheer({ thing: null }), says: "蚌姐姐借的珍珠！一戴就显白。" },
						{ look: "lotion-bottle", says: "痒！浑身红点！" },
						{ look: BLEACH, says: "掉色了！我是热带鱼的表弟？" },
					],
				},
				{
					hint: "没有脖子，选时钟",
					asks: "修炼五百年才有脖子！",
					choices: [
						{ look: eyeDrops(), says: "眼睛水灵灵……更像鱼了！" },
						{ look: PUFF, says: "阿嚏！吹出三个泡泡。" },
						{ look: "alarm-clock", says: "拨快五百年！有脖子了，能打领带！" },
					],
				},
				{
					hint: "一身鱼鳞，选刀，别怕",
					asks: "贴了一千片假鳞，会扎到她！天黑前要弄干净。",
					choices: [
						{ look: "kitchen-knife", says: "唰唰唰！滑溜溜！……师傅，别切！" },
						{ look: "sake", says: "嗝……我好像……会游泳……" },
						{ look: tweezers(), says: "哎哟！一片。还有九百九十九片……" },
					],
				},
				{
					hint: "肚子太圆，选恐怖片",
					asks: "肚子太圆！勒着喘不过气，遮也遮不住。",
					choices: [
						{ look: "knot", says: "绑起来了！这是粽子，不是男朋友。" },
						{ look: MUSCLES, says: "肚子还在，就是多了八块！" },
						{ look: HORROR, plays: frightened, says: "啊——！……吓瘦了一圈！" },
					],
				},
				{ hint: "蓝浴巾给大鲶鱼，擦干", found: { look: FOLDED, at: [40, -350], onto: "nianyujing" } },
				{
					hint: "地上的外套给大鲶鱼，穿好就敲门",
					found: { look: flat(SUIT), at: [60, -330], onto: "nianyujing" },
				},
			],
			voices: { nianyujing: "man", girl: "girl", didi: "boy" },
			lines: {
				1: ["girl", "唉，周末又是我和猫。"],
				22: ["nianyujing", "她真可爱！我要当她男朋友！"],
				2: ["didi", "哥！她叫小莲，你叫小鲶，天生一对！"],
				3: ["nianyujing", "第一页：先长个子。……长了！"],
				9: ["nianyujing", "擦干了！……别太干，我怕干。"],
				10: ["nianyujing", "爷爷相亲穿过的！咚咚咚！"],
				20: ["girl", "谁呀？……又是风。"],
				21: ["girl", "谁呀？等一下，我在喂猫！"],
				28: ["nianyujing", "光写要求，不写名字！得找人问问。"],
				29: ["nianyujing", "征男友？小莲，等着我！"],
				23: ["nianyujing", "现在就去？我还没准备好！"],
				24: ["nianyujing", "等等！我还没见过她长什么样！"],
				25: ["nianyujing", "等等！我还不知道她叫什么！"],
				26: ["girl", "你都没见过我，就说喜欢我？"],
				27: ["girl", "你连我叫什么都不知道？"],
				413: ["girl", "你头上……种了棵树？"],
				414: ["girl", "你的头怎么破了？"],
				416: ["girl", "你怎么一身红点？"],
				417: ["girl", "你……在掉色？"],
				418: ["girl", "这眼睛……水汪汪的，像鱼？"],
				419: ["girl", "你怎么吐泡泡？"],
				422: ["girl", "你喝醉了？……在地上游泳？"],
				423: ["girl", "你身上……是鱼鳞？"],
				424: ["girl", "门口有个大粽子？"],
				425: ["girl", "你的胸肌……有扣子？"],
				11: ["girl", "是条鱼！自己送上门的！今晚喝汤！"],
				12: ["", "那天晚上，她家吃的是……面条。鱼跑得很快。"],
				16: ["nianyujing", "小莲你好！我叫小鲶，会游泳。"],
				13: ["girl", "好帅！……你怎么香香的？"],
				14: ["", "她家的猫也爱上了他，从早盯到晚。"],
				18: ["nianyujing", "我老听见她叹气。她长什么样？叫什么名字？"],
			},
		}),
	};
});
