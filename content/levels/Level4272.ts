/*
 * Builds a level in which things from a tray are dragged onto cave people and a cart. The callback
 * draws the pictures and fixes the poses first, then returns one object made of the level's row,
 * its card and what itemScene makes of the settings. Plain strings tie those settings together: a
 * name given to a figure in the things list comes back in speaker, onto, voices, lines and says,
 * so renaming one means changing it there too. A picture may serve twice, as the grill does, which
 * is both the item in the tray and the painting it leaves on the wall.
 */
import type { Picture } from "../../engine";
import { Level4272 } from "../../game/subLevelCode4/Level4272";
import {
	adore,
	type Color,
	cheer,
	dance,
	eat,
	give,
	handsOn,
	keeping,
	type Look,
	point,
	posing,
	push,
	rage,
	shock,
	work,
} from "../kit/figures";
import { lit } from "../kit/gradients";
import { grip } from "../kit/handle";
import { type IconName, icon } from "../kit/icons";
import { cave } from "../kit/places";
import {
	at,
	box,
	dark,
	disc,
	drawing,
	faint,
	light,
	line,
	markup,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { unlit } from "../kit/shining";
import { effect } from "../kit/sounds";
import { torch } from "../kit/things/torch";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import type { Landing } from "../scene/landing";
import { animal, person } from "../scene/people";
import { area, thing } from "../scene/thing";

/**
 * The constants depend on their order here. The returned object reads club, grill and onRock while
 * it is being put together, and a const read before its own line has run throws, so they have to
 * stay above the return.
 */
export default level(Level4272, () => {
	// The end face is painted after the body and has the same height, y 10 to 80, so it rounds off
	// the straight left edge. The three strokes of grain begin at x 48, 52 and 48, about where
	// that face ends; longer ones would vanish beneath it.
	const beam = picture(
		"round beam",
		150,
		90,
		() =>
			shape("M30 10H122Q146 10 146 45T122 80H30z", "#b9793f") +
			line("M48 24H130M52 44H138M48 64H130", "#96602f", 5) +
			oval(30, 45, 22, 35, "#e6b27a") +
			oval(30, 45, 13, 22, "#c98f52") +
			oval(30, 45, 5, 9, "#e6b27a"),
	);
	/** A branch that is thickest where it hits, with the stumps of its twigs. */
	const club = picture(
		{ name: "club", held: grip(-0.3, 0.34) },
		84,
		180,
		() =>
			lit("#b9793f", (fill) => shape("M35 174L20 40Q20 8 43 8T66 40L51 174z", fill)) +
			line("M32 36L40 120M54 34L47 110M43 58V84", "#8b5a32", 5) +
			oval(43, 14, 17, 7, "#e6b27a") +
			line("M33 136H53M34 148H52M35 160H51", "#f1dcae", 6),
	);
	/** Two forked sticks, and what is to be roasted between them. */
	const grill = picture(
		"grill with meat",
		150,
		130,
		() =>
			line("M24 126V46L8 20M24 46L40 20M126 126V46L110 20M126 46L142 20", "#8b5a32", 11) +
			line("M0 38H150", "#b9793f", 10) +
			at(31, -6, markup(icon("cut-of-meat", 88))),
	);
	/** A hollow log with a skin over it, and the leg bone that beats it. */
	const DRUM = picture(
		"drum with a leg bone",
		130,
		130,
		() =>
			lit("#b9793f", (fill) => shape("M16 52H108L98 122Q62 132 26 122z", fill)) +
			line("M18 56L36 96L50 58L64 100L78 58L92 96L106 56", "#f1dcae", 5) +
			oval(62, 50, 50, 20, "#8b5a32") +
			oval(62, 46, 50, 19, "#f6e3bd") +
			oval(62, 46, 36, 12, "#ecd0a0") +
			at(
				84,
				30,
				box(-40, -7, 80, 14, "#fff6e4", 6) +
					[-40, 40].map((x) => disc(x, -8, 11, "#fff6e4") + disc(x, 8, 11, "#fff6e4")).join("") +
					line("M-30 5H30", "#d9c7a4", 3),
				0.82,
				-38,
			),
	);
	// The blade reaches down to y 62 and the shaft up to y 50, so the blade, painted later, hides
	// the blunt top of the shaft. The lighter half then goes over the left side of the blade, and
	// the binding comes last because it has to cover the joint.
	const spear = picture(
		{ name: "spear", held: grip() },
		60,
		190,
		() =>
			line("M30 186V50", "#b9793f", 10) +
			shape("M30 2L48 44L30 62L12 44z", "#8d97ab") +
			shape("M30 2L30 62L12 44z", "#c3ccd8") +
			line("M22 58H38M22 68H38", "#e6b27a", 6),
	);
	// Returns bare markup and not a picture, so that many bowls can be put into one drawing with
	// at. It fills 146 by 55 units from its own top left corner. Shade, groove and rim are all
	// worked out from the one colour passed in, so a new colour needs no second value. The rim
	// comes last and covers the upper edge of the body.
	const bowl = (color: string) =>
		shape("M6 7h134q-8 48 -48 48h-38q-40 0 -48 -48z", color) +
		shape("M100 7h40q-8 48 -48 48h-18q26 -12 26 -48z", dark(color, 0.16)) +
		box(8, 12, 130, 6, dark(color, 0.3), 3) +
		line("M36 21v15M50 21v8", "#7fae4e", 8) +
		box(0, 0, 146, 13, light(color, 0.35), 6);
	/** Burnt clay, stone and bone. */
	const CLAY = ["#c97b4f", "#8d97a8", "#dcc08c"] as const;
	/** Where each pile of them stands, and how many there are: those in front come last. */
	const PILES = [
		[0, 230, 10],
		[130, 230, 3],
		[300, 230, 4],
		[444, 230, 8],
		[60, 272, 5],
		[372, 272, 6],
		[214, 284, 2],
	] as const;
	// Piles are painted in the order of the table, each with its shadow first, so a later pile
	// covers an earlier one. The size just holds them: the pile of ten has its top bowl at 230 - 9
	// * 23 = 23, the rightmost bowl ends at 444 + 10 + 146 = 600, and the front pile stands on 284
	// + 55 = 339. A higher or wider pile needs a larger picture.
	const bowls = picture("bowls to wash", 600, 340, () =>
		PILES.map(
			([x, y, count], pile) =>
				faint(0.3, oval(x + 84, y + 54, 84, 11, "#5a3420")) +
				// Each stands in the one below it.
				times(count, (i) => {
					// Counts from the top down: in a pile of three, i runs 0, 1, 2 and up runs 2,
					// 1, 0. The lowest bowl is thus painted last and its rim hides the foot of the
					// one above, which is what makes them look stacked.
					const up = count - 1 - i;
					// Each step up is 23 units, less than half a bowl's height. The sideways shift
					// runs 0, 7, 3, 10, 6 and so on, which looks uneven yet is the same in every
					// drawing. A square leaves 0 or 1 when divided by 3, so a pile mixes two of
					// the three colours and its index chooses which. In pile 1 the bowl with up 2
					// stands at 130 + 3, 230 - 46 and takes colour (4 + 1) % 3 = 2.
					return at(x + ((up * 7) % 11), y - up * 23, bowl(CLAY[(up * up + pile) % CLAY.length]));
				}),
		).join(""),
	);
	// The bowl is moved down by 34, so its foot comes to 89 in a height of 90 and the sponge has
	// room above. The sponge, 66 wide from x 40, is centred at 73, the middle of the bowl, and
	// lies over the rim because it is painted second.
	const washed = picture(
		"bowl with a sponge",
		146,
		90,
		() => at(0, 34, bowl("#b86f42")) + at(40, 0, markup(icon("sponge", 66))),
	);
	/** They want it back. */
	/** Each invention is painted on the rock at both sides of the cave, in the colours of the earth; the first one at the lower left. */
	const onRock = (place: number, what: IconName | Picture): Landing => ({
		at: [[-318, -214, 204, 314][place % 4] ?? 0, place < 4 ? 336 : 462],
		size: 104,
		look: {
			...toned(typeof what === "string" ? icon(what, 112) : what, "#a8452f", 0.42),
			is: { flat: true },
		},
	});
	/** What life was like so far, by the man himself. */
	const hunt = drawing({ name: "painting on the rock", furnishes: true }, 660, 210, () =>
		faint(
			0.62,
			[
				// A mammoth comes from the left, and the hunters run.
				shape(
					"M20 170V96Q28 40 92 44Q120 20 158 42Q184 60 180 104Q196 130 178 146Q168 132 166 112L150 120V170H128V126H66V170z",
					"#a8452f",
				),
				line("M176 118Q206 140 214 110", "#a8452f", 8),
				...[300, 400, 520].map(
					(x, i) =>
						disc(x, 62 + i * 6, 13, "#a8452f") +
						line(
							`M${x} ${76 + i * 6}L${x - 12} ${118 + i * 6}L${x - 40} ${134 + i * 4}M${x - 12} ${118 + i * 6}L${x + 10} ${140}L${x} ${168}M${x - 34} ${84}L${x - 2} ${92 + i * 5}L${x + 30} ${70 + i * 6}`,
							"#a8452f",
							9,
						),
				),
			].join(""),
		),
	);
	/** Everything about it is right but for its wheels. */
	const cart = picture("cart with square wheels", 310, 226, () => {
		// Drawn around its own centre, so that the scale of 1.24 and the turn leave the axle at
		// (x, 150). The darker square lies a little lower and to the right and shows as thickness.
		// A corner reaches about 56 * 1.24 = 69 below the axle, and a little more once turned, so
		// the height of 226 leaves hardly any room for a larger wheel.
		const wheel = (x: number, turn: number) =>
			at(
				x,
				150,
				shape("M-56 -50L48 -56L56 50L-50 56z", "#7d7489") +
					shape("M-58 -54L44 -60L52 44L-54 50z", "#d6cfdd") +
					shape("M-58 -54L44 -60L38 -48L-48 -42z", "#f4f0f8") +
					line("M30 -20l10 8l-4 12M-40 24l12 4", "#8d8499", 5) +
					disc(-2, -4, 19, "#6d4526") +
					disc(-2, -6, 14, "#d9a05c") +
					disc(-2, -6, 6, "#a86f3a"),
				1.24,
				turn,
			);
		// Four logs, 28 high and 27 apart, overlap by one unit so that no gap shows. Odd ones are
		// shifted 6 to the left, and their round ends move with them. The ropes go over the logs
		// and the wheels over both. The two wheels get different turns, -5 and 9, so they don't
		// look like copies.
		return (
			times(4, (i) =>
				at(
					0,
					i * 27,
					box(6 - (i % 2) * 6, 0, 300, 28, "#8a5530", 14) +
						box(6 - (i % 2) * 6, 0, 300, 21, "#bd7d45", 12) +
						disc(294 - (i % 2) * 6, 13, 11, "#e8bd84") +
						disc(294 - (i % 2) * 6, 13, 5, "#bd7d45"),
				),
			) +
			line("M44 -2V104M262 -2V104", "#e6c48c", 9) +
			wheel(74, -5) +
			wheel(230, 9)
		);
	});
	/** All three want it to roll: two push, and the third one pulls. */
	const pulls = handsOn(posing({ lean: -20, head: 8, legL: -20, legR: 18 }, { face: "crying" }), {
		left: [200, -15],
		right: [290, -15],
	});
	// The hand targets, at x -190 and -170, lie between her own place at -296 and that of the
	// bearded man at -116. Whoever moves either figure in the things list has to move these points
	// as well, or her hands no longer meet his back.
	const pushesHim = handsOn(
		posing({ lean: -20, head: 6, legL: -24, legR: 12 }, { face: "straining", watches: "right" }),
		{ left: [-190, -70], right: [-170, -28], flat: true },
	);
	// These targets lie between the man at x -116 and the cart at x 150, and depend on both places
	// in the same way.
	const pushes = handsOn(
		posing({ lean: -22, head: 10, legL: -26, legR: 14 }, { face: "straining", watches: "right" }),
		{ left: [8, -34], right: [58, -22], flat: true },
	);
	/** Once the cart has gone they only wonder what comes next. */
	const admires = posing(
		{ lean: 1, head: 4, handL: [22, 120], handR: [22, 120] },
		{ mouth: "grin", watches: "up left" },
	);
	// This becomes the woman's idle2, next to pushesHim as her idle. It is made without handsOn,
	// so nothing in it depends on where the man or the cart stands.
	const thinksTwice = posing(
		{ lean: -4, head: -8, handL: [-23, 100], handR: [-16, 61], legL: -7 },
		{ mouth: "flat", watches: "up right" },
	);
	/** Between two faces there is no room for a raised hand. */
	const shows = posing(
		{ lean: -3, head: 4, handL: [84, 66], handR: [84, 66], legL: -14, legR: 12 },
		{ face: "happy" },
	);

	/** Fur with spots, and bare feet. */
	const fur = (top: Color): Look => ({
		clothes: "frock",
		top,
		trim: "#5b3a22",
		pattern: "dots",
		shoes: "none",
	});

	// Eight items leave a painting, and their place numbers 0 to 7 are each used once; a repeated
	// number would put two paintings on one spot. The remainder by 4 picks the column and anything
	// from 4 up goes to y 462, so place 5 lands at -214, 462. The sweet potato and the parrot have
	// no lands and leave nothing on the wall.
	return {
		row: {
			configId: 4272,
			levelName: "原始人发明家",
			title: "一万年前，什么都没有！帮他们发明",
			time: 180,
			tipType: "E",
		},
		card: { at: [0, 140], width: 748 },
		...itemScene(Level4272, {
			place: cave({ wall: "#b4cbd2", floor: "#e6c69c" }),
			isFixed: true,
			// Everything but the hunting scene is raised by above(1), so new figures belong inside
			// the spread list. Where acts is spread, it comes first, so the motions written after
			// it win over any of the same name. The area for the painted fire repeats the point of
			// onRock(1), -214 and 336, by hand: if that table changes, this must follow. It starts
			// hidden, as do the tiger, the bowls and the cloud.
			things: (acts) => [
				thing("", hunt).at(-4, 486).scaled(0.48),
				// What is painted on the rock stays behind them.
				...[
					person("nan2", "man-bald", fur("#7fb3a0"), {
						idle: pulls,
						idle2: admires,
						cheers: cheer(),
						fails: shock(),
						points: point({ side: "left", face: "laughing" }),
					})
						.at(236, -222)
						.scaled(1.16),
					person("nv", "woman-curly-hair", fur("#ff8f5a"), {
						...acts("nv"),
						idle: pushesHim,
						idle2: thinksTwice,
						warns: point({ face: "scared" }),
						cheers: cheer(),
						points: point({ face: "laughing" }),
					})
						.at(-296, -236)
						.scaled(1.1),
					person(
						"nan1",
						"man-beard",
						{ ...fur("#f0b04a"), pattern: "stripes" },
						{
							...acts("nan1"),
							idle: pushes,
							idle2: shows,
							fails: shock(),
							washes: work({ thing: washed, face: "sad" }),
						},
					)
						.at(-116, -256)
						.scaled(1.36),
					thing("fang_lun", cart).at(150, -150).scaled(1.06),
					// Once fire has been painted there, meat may be held over it.
					area("painted fire", -214, 336, 120, 120).hidden(),
					animal("laohu", "tiger", { size: 210 }, { idle: rage() }).at(128, -265).hidden(),
					thing("wan", unlit(bowls)).at(0, -400).scaled(1.1).hidden(),
					thing("pi", icon("dashing-away", 260)).at(-110, -150).hidden(),
				].map((one) => one.above(1)),
			],
			tray: { columns: 5 },
			speaker: "nan1",
			items: {
				fangliang: {
					look: beam,
					onto: ["nan1", "fang_lun", "nv", "nan2"],
					lands: onRock(0, "wheel"),
					plays: push(),
					hint: "横着的圆木拖到车下，让它滚",
					says: [
						["nan1", "房梁垫车下，会滚！叫它“轮子”！"],
						["nv", "滚下山了。房子呢？也跟着走了。"],
					],
				},
				huoba: {
					look: torch,
					lands: onRock(1, "fire"),
					// Upright: he leans into nobody's face.
					plays: (held) => keeping(shock(held), { lean: 0 }),
					hint: "火把给大胡子",
					says: [
						["nan1", "火把！热乎乎，亮堂堂！"],
						["nan2", "我的眉毛也热乎乎……"],
					],
				},
				gutou: {
					look: "bone",
					lands: onRock(2, "toothbrush"),
					plays: eat({ thing: icon("toothbrush", 120) }),
					hint: "骨头给大胡子，他牙缝里有肉",
					says: [
						["nan1", "骨头加猪毛，刷牙！"],
						["nv", "难怪昨天你亲了野猪。"],
					],
				},
				kaojia: {
					look: grill,
					onto: ["nan1", "painted fire"],
					lands: onRock(3, grill),
					plays: eat({ thing: icon("meat-on-bone", 120) }),
					hint: "挂着肉的烤架给大胡子",
					says: [
						["nan1", "烤架支好，肉挂上！……没忍住，先咬一口。"],
						["nan2", "快多放几块！"],
					],
				},
				changmao: {
					look: spear,
					lands: onRock(4, "fish"),
					plays: give,
					hint: "长矛给大胡子，去叉鱼",
					says: [
						["nan1", "长矛一扔，叉住鱼！"],
						["nv", "你叉住的是我的裙子。"],
					],
				},
				mubang: {
					look: club,
					lands: onRock(5, "baseball"),
					plays: posing(
						{ handL: [74, 36], handR: [56, 262], lean: -6, legL: -8, legR: 8 },
						{ face: "cross", thing: club, carries: true },
					),
					hint: "木棒给大胡子，看他挥一挥",
					says: [
						["nan1", "石头飞来，木棒一挥——！"],
						["nan2", "全垒打！虽然不知道那是什么。"],
					],
				},
				banggu: {
					look: DRUM,
					lands: onRock(6, "drum"),
					plays: dance(),
					hint: "带棒骨的皮鼓给大胡子，敲一敲",
					says: [
						["nan1", "咚，咚咚！音乐！"],
						["nv", "隔壁山洞来投诉了。"],
					],
				},
				pengwu: {
					look: "hut",
					lands: onRock(7, "hut"),
					plays: adore(),
					hint: "草棚给大胡子，有地方住",
					says: [
						["nan1", "搭个草棚！有家了！"],
						["nan2", "一平方多少贝壳？"],
					],
				},
				hongshu: { look: "roasted-sweet-potato", plays: shock, says: [["nv", "红薯真香！……噗——！快出洞！"]] },
				yingwu: { look: "parrot", plays: shock, says: [["nv", "它学会了老虎叫，真老虎来了！"]] },
			},
			voices: { nan1: "monster", nan2: "man", nv: "woman" },
			lines: {
				30: ["nv", "别教它虎叫！它一学，老虎就来！"],
				29: ["nv", "红薯？山洞里可没有窗户！"],
				1: ["nan1", "呜嘎！用力！……这车怎么不走？"],
				20: ["nan1", "什么都有了！还缺什么？"],
				21: effect("roar", "4272_tiger"),
				22: effect("magic", "4272_home"),
				23: ["nv", "缺一个洗碗的。"],
				32: effect("fart", "4272_potato"),
				25: ["nv", "外面有老虎！听见虎叫，它就来。"],
				24: ["nan1", "早知道，就不发明吃饭了……"],
				26: ["nv", "给他！发明归他管。"],
				27: ["nan2", "我只管鼓掌。"],
				33: ["nan1", "别理它！它学虎叫，老虎会当真！"],
				34: ["nan1", "红薯不用发明！吃完洞里没法待！"],
				35: ["nan1", "皮鼓垫车下？一压就破，没得敲了！"],
				36: ["nan1", "木棒一头大一头小，只会转圈圈！"],
				28: ["nan1", "这车四个角，全卡在地上！"],
				31: ["nan1", "发明真好玩！下一个发明啥？"],
			},
		}),
	};
});
