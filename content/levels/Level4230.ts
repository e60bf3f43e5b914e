/*
 * Describes level 4230, in which a shabby palace room and its maid are put right before the
 * visitor behind the door is let in. Many drawings come in pairs, spoilt and mended, and improves
 * receives both under one id. The callback prepares these, then hands spotScene the Level4230
 * class, the things in the room, the numbered spots with the article for each, and the lines. The
 * title and the hint of spot 13 tell the player to leave the door until last.
 */
import { Level4230 } from "../../game/subLevelCode4/Level4230";
import { combined } from "../kit/combined";
import { breathe, greet, open, posing, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { oldRoom } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	dots,
	faint,
	line,
	markup,
	oval,
	picture,
	resized,
	shape,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bed, door, table, windowFrame } from "../kit/things";
import { consortHat } from "../kit/things/court";
import { incenseBurner } from "../kit/things/incense";
import { worn } from "../kit/worn";
import { level } from "../level";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { higher } from "../scene/tall";
import { thing } from "../scene/thing";

/**
 * Both states of a piece are drawn from one source where possible, so that they agree in size and
 * nothing jumps when one takes the place of the other. Before changing a source, look for the
 * second state made from it. The lines after lattice and burner read them at once, so these two
 * have to stay above.
 */
export default level(Level4230, () => {
	// The second box covers the upper 9 of the 24 with a lighter red, so it has to come after the
	// first. The flower, the burner and the moon cake are things of their own at y 204, just above
	// the shelf's 196; moving the shelf alone would leave them behind.
	const shelf = picture(
		{ name: "shelf", stands: "firmly", carries: "on boards", furnishes: true },
		330,
		24,
		() => box(0, 0, 330, 24, "#8b3f2c", 6) + box(0, 0, 330, 9, "#a8533a", 4),
	);
	// Shared by the whole window and the broken one, which only adds a flag to it, so both have
	// the same size. The const assertion keeps the style as the literal "lattice" and not any
	// string.
	const lattice = { style: "lattice", width: 190, height: 200 } as const;
	// The base of the mended state, where a scroll is laid over it. Inside this callback the name
	// hides the browser's global window.
	const window = windowFrame(lattice);
	// This is the mended state, and also what collapsed is cut from. Its 290 and 190 are written
	// out again there, so a new size has to be entered in both.
	const oldBed = bed({ style: "old", width: 290, height: 190, blanket: "#f28b74" });
	/** It has given way where somebody turned over: both halves lean into the gap. */
	const collapsed = picture({ name: "broken bed", stands: "firmly", furnishes: true }, 290, 190, () => {
		// Where the bed breaks, measured from its left: the left piece is 196 wide and the right
		// one 290 - 196 = 94.
		const bend = 196;
		// Each half turns about its own outer foot. The inner shift brings that corner to the
		// origin, and the outer one turns it there and puts it back. The shorter half turns
		// further so that both broken ends sink about as deep: 196 × sin 9° is about 31, and 94 ×
		// sin 17° about 27. The right half is first moved left by bend, to bring its part into the
		// cut. The boards come last, to cover the gap.
		return (
			at(0, 190, at(0, -190, cutTo(0, 0, bend, 190, markup(oldBed))), 1, 9) +
			at(290, 190, at(-290, -190, cutTo(bend, 0, 290 - bend, 190, at(-bend, 0, markup(oldBed)))), 1, -17) +
			// Snapped boards stick out of it.
			shape("M184 190V118L196 132L204 112L214 130L222 120V190z", "#5a2a1c") +
			[
				[150, 176, -34],
				[206, 186, 28],
				[176, 188, 4],
			]
				.map(([x, y, turn]) =>
					at(
						x,
						y,
						shape("M0 0V-74L8 -62L14 -82L22 -66V0z", "#dba263") + line("M7 -8V-54M15 -8V-58", "#b97f45", 2),
						1,
						turn,
					),
				)
				.join("")
		);
	});
	// Used as it is for the clean state and through worn for the stained one, so only the stains
	// differ.
	const desk = table({ width: 160, height: 120, color: "#e0a868" });
	// Drawn askew in wobbly, and level with books added once it is mended. The turn of -8 lifts
	// the right end by about 180 × sin 8° = 25, which is why wobbly moves the table down by 24:
	// otherwise its top would leave the picture.
	const round = table({ width: 180, height: 110, round: true, color: "#b5653f" });
	/** It stands on three legs and a half. */
	const wobbly = picture("wobbly table", 190, 130, () => at(2, 24, markup(round), 1, -8));
	/** Where the plaster has come off, one sees the bricks. */
	const bareBricks = picture({ name: "hole in the plaster", flat: true }, 170, 150, () => {
		// One outline serves for the rim and the hole, so the two can't drift apart.
		const edge = "M20 40L52 12L90 24L124 8L156 46L146 82L162 112L118 142L84 128L46 140L14 104L28 74z";
		// The rim goes first: its line is 12 wide, half to each side of the edge, and the fill
		// then covers the inner 6. Rows of bricks are 24 apart and 18 high, which leaves joints of
		// 6, as between neighbours: 54 + 44 = 98, and the next begins at 104. Nothing cuts the
		// bricks off at the edge, so their widths have to fit inside it.
		return (
			line(`${edge}`, "#fff3dc", 12) +
			shape(edge, "#8f4a35") +
			[
				[54, 30, 44],
				[104, 30, 30],
				[34, 54, 40],
				[80, 54, 50],
				[46, 78, 46],
				[98, 78, 38],
				[32, 102, 44],
				[82, 102, 52],
			]
				.map(([x, y, wide]) => box(x, y, wide, 18, "#c9714f", 3))
				.join("")
		);
	});
	/** Dust, crumbs, and what fell off the table. */
	const dirt = picture(
		"dirt on the floor",
		220,
		80,
		() =>
			faint(0.55, oval(66, 46, 60, 22, "#8d8478") + oval(150, 50, 58, 20, "#8d8478")) +
			faint(0.7, oval(58, 38, 34, 15, "#b9b0a3") + oval(160, 44, 30, 12, "#b9b0a3")) +
			dots("#c98f4e", 5, [
				[24, 62],
				[96, 66],
				[112, 30],
				[188, 64],
				[206, 40],
				[134, 70],
			]) +
			at(0, -12, markup(icon("chopsticks", 84))) +
			at(74, 4, markup(icon("bone", 70))) +
			at(146, -4, markup(icon("socks", 66))),
	);

	/** Somebody has taken it for something else. */
	const burner = resized(incenseBurner(false), 0.86);
	// Given to improves as both of its states, so xiang_lu looks the same before and after.
	const soiled = combined(burner, [icon("pile-of-poo", 62), 0, 20]);
	// The sweet-smelling state is therefore a thing of its own, xiang_lu_2, which begins hidden at
	// the same x as the soiled burner.
	const fragrant = combined(burner, [icon("lotus", 66), 0, 18]);

	/** The upper half of the door is paper, and somebody stands behind it. */
	const shadowed = picture(
		"palace door with a shadow",
		250,
		440,
		() =>
			box(0, 0, 250, 440, "#7a2f22", 8) +
			[16, 128]
				.map(
					(x) =>
						box(x, 16, 106, 424, "#c8402f", 4) +
						box(x + 10, 28, 86, 232, "#ffe9bd", 3) +
						box(x + 12, 286, 82, 132, "#a9352a", 5) +
						box(x + 22, 296, 62, 112, "#b93d30", 4),
				)
				.join("") +
			cutTo(
				26,
				28,
				198,
				232,
				faint(
					0.85,
					shape("M10 62Q99 22 188 62L180 92Q99 66 18 92z", "#3a1a28") +
						shape("M74 58Q99 2 124 58z", "#3a1a28") +
						shape("M58 78Q99 62 140 78Q156 160 99 170Q42 160 58 78z", "#3a1a28") +
						shape("M22 240Q18 166 99 160Q180 166 176 240z", "#3a1a28") +
						shape("M20 86h7v52h-7zM171 86h7v52h-7z", "#3a1a28"),
				),
			) +
			// The frame lies before it.
			box(112, 16, 26, 424, "#c8402f") +
			box(123, 16, 4, 424, "#7a2f22") +
			line("M26 106H112M26 182H112M138 106H224M138 182H224M69 28V260M181 28V260", "#a9352a", 6) +
			disc(108, 274, 9, "#f2b632") +
			disc(142, 274, 9, "#f2b632"),
	);

	/** So fresh from the tailor that the label is still in it. */
	const NEW_ROBE = { clothes: "robe", top: "sky", trim: "navy" } as const;

	// Ten of the thirteen spots concern things made with improves; 9 and 12 are for the maid, nv2,
	// and 13 is for the door, the only one to name its target in onto. The open door has the same
	// 250 by 440 as shadowed, so one place and scale suit both. NEW_ROBE is what the maid wears in
	// her yi_fu2 look and, laid out, the article of spot 9. The second burner, the visitor, hides
	// and glares are in the list from the start, but hidden.
	return {
		row: {
			configId: 4230,
			orderId: 9903,
			levelName: "太后查房",
			title: "太后马上来查房！\n先收拾屋子，最后再开门",
			time: 180,
			tipType: "E",
		},
		card: { at: [115, -8], width: 515 },
		...spotScene(Level4230, {
			place: oldRoom({ only: [], wall: "#a9d8c6" }),
			things: [
				motto("一尘不染", "old"),
				// Higher than what she says.
				higher(
					improves(
						"chuang_hu",
						windowFrame({ ...lattice, broken: true }),
						combined(window, [icon("scroll", 96), 0, 6]),
					).at(-268, 330),
					75,
				),
				higher(improves("qiang", bareBricks, icon("framed-picture", 180)).at(-84, 366), 75),
				thing("shelf", shelf).at(-214, 196),
				improves("hua", icon("wilted-flower", 100), icon("tulip", 100)).at(-324, 204),
				improves("xiang_lu", soiled, soiled).at(-214, 204),
				thing("xiang_lu_2", fragrant).at(-214, 256).hidden(),
				improves("dian_xin", worn(icon("moon-cake", 90)), icon("moon-cake", 90)).at(-109, 204),
				improves("qing", worn(icon("banjo", 150), "broken"), icon("banjo", 150)).at(-300, 74),
				moving("men", shadowed, {
					"4230_14": open({ shows: door({ style: "palace", width: 250, height: 440, open: true }) }),
				})
					.at(182, -135)
					.scaled(1.52)
					.inSight(),
				person(
					"zhua",
					"old-woman",
					{ clothes: "robe", top: "purple", trim: "gold", hat: consortHat },
					{
						// Her other hand stays on her hip: the room ends there.
						zhua: posing(
							{ handL: [122, 152], handR: [50, 92], lean: 5 },
							{ face: "angry", thing: icon("scroll", 110), side: "left" },
						),
					},
				)
					.at(262, -150)
					.scaled(1.05)
					.hidden(),
				improves("chuang", collapsed, oldBed).at(-166, -160),
				thing("hides", icon("pile-of-poo", 84)).at(-72, -180).hidden(),
				improves("zhuo_zi", worn(desk, "stained"), desk).at(290, -300),
				improves("di_ban", dirt, icon("sparkles", 80)).at(-128, -296).scaled(0.86),
				thing("glares", icon("pile-of-poo", 170)).at(-152, -228).hidden(),
				// Nobody at court wears glasses.
				person(
					"nv1",
					"woman",
					{ clothes: "robe", top: "red", trim: "gold", hair: "black", hat: consortHat, features: false },
					{
						later: breathe(),
						idle: posing(
							{ handL: [112, 172], handR: [150, 196], lean: -12, head: -4, legL: -26, legR: 4 },
							{ face: "desperate", watches: "right" },
						),
						"4230_15": shock,
						greets: greet(),
					},
				)
					.at(76, -318)
					.scaled(1.14),
				person(
					"nv2",
					"girl",
					{ clothes: "robe", top: "grey", hair: "black", features: false },
					{
						idle: posing(
							{ handL: [20, 116], handR: [18, 104], lean: -4, head: -6 },
							{ face: "scared", watches: "right" },
						),
						idle2: breathe({ face: "shy" }),
					},
					{ yi_fu2: NEW_ROBE },
				)
					.at(-306, -290)
					.scaled(0.92),
				improves("can_zhuo", wobbly, combined(round, [icon("books", 62), -38, -30])).at(-290, -296),
			],
			// She leans away from the door, and later stands close to the maid.
			isFixed: true,
			tray: { columns: 7, cell: 98 },
			speaker: "nv1",
			voices: { nv1: "woman", nv2: "girl", zhua: "oldWoman" },
			spots: {
				1: { look: "droplet", hint: "水滴拖到架子上的蔫花", says: "喝饱了！它刚才还冲我翻白眼。" },
				2: {
					look: "scroll",
					hint: "卷轴拖到破窗户上，补个洞",
					says: "用我写的诗糊窗户，风都不好意思进来。",
				},
				3: {
					look: "moon-cake",
					hint: "月饼拖到架子上的旧月饼，换新的",
					says: "新月饼！旧的那块，拿去砌墙。",
				},
				4: { look: "books", hint: "书拖到左边的歪圆桌，垫桌脚", says: "垫上三本书，这桌子比我有学问。" },
				5: { look: "lotus", hint: "莲花拖到架子上的香炉，快点", says: "香！别问刚才那是什么。" },
				6: { look: "hammer", hint: "锤子拖到塌了的床上", says: "修好了！今晚不用抱着床腿睡。" },
				7: { look: "broom", hint: "扫帚拖到地上的垃圾", says: "筷子、骨头、臭袜子……昨晚吃的什么？" },
				8: { look: "framed-picture", hint: "画拖到墙上露砖的破洞", says: "挂幅画，裂缝就叫“画框”。" },
				9: {
					look: laidOut(NEW_ROBE),
					hint: "新衣服给灰衣服的小丫鬟",
					says: [["nv2", "新衣裳！标签先别剪，明天还要退。"]],
				},
				10: { look: "thread", hint: "线轴拖到断了弦的琴上", says: "弦接好了，还是跑调。那是我的问题。" },
				11: { look: "sponge", hint: "海绵拖到右边沾了墨的桌子", says: "墨擦掉了，作业也擦掉了。好可惜哦！" },
				12: {
					look: "lipstick",
					hint: "口红给小丫鬟，脸白得像墙",
					says: [["nv2", "抹上胭脂，谁看得出我三天没睡？"]],
				},
				13: {
					look: "old-key",
					onto: "men",
					hint: "别的都收拾好了，钥匙拖到大门上",
					says: "太后请进！一尘不染！",
				},
			},
			lines: {
				29: ["nv2", "还没收拾完！太后见灰就罚！"],
				1: ["nv1", "太后来了！快收拾！"],
				2: ["nv2", "门最后再开！她见了灰，要罚抄《扫地经》。"],
				15: ["nv1", "还没收拾完呢！太后，您先闭会儿眼？"],
				17: ["zhua", "哼！《扫地经》，抄一百遍！"],
				19: ["zhua", "真干净！……可你身后，谁在瞪我？"],
				20: ["nv1", "地上是灰，不是水！"],
				21: ["nv1", "放错地方啦！太后眼睛可尖了！"],
				22: ["nv2", "我来？我只会叠被子和发抖。"],
				23: ["nv1", "这个放那儿？太后会问三遍的！"],
				24: ["nv1", "短一截还敲？越敲越短！"],
				25: ["nv1", "我打扮了两个时辰！轮到别人啦！"],
				26: ["nv1", "诗太短，糊不住这么大的洞！"],
				31: ["nv1", "这么细的线，能绑得住什么？"],
				32: ["nv1", "我又不是门！"],
				27: ["nv1", "断的是床板！缝哪门子针线？"],
				28: ["nv1", "越擦越……呕！"],
				18: effect("knock", "4230_knock"),
			},
		}),
	};
});
