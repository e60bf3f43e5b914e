/*
 * Sets up a courtyard quarrel between a mother-in-law and her daughter-in-law, with the objects
 * that can calm them. The drawings are composed from one another, and the scene then places them
 * by id. Items say where an object may be dropped or that it is tapped, what motion and words
 * follow, and how it looks once it has landed. The imported Level4050 decides what counts, so the
 * ids of things, items and lines have to stay in step with it.
 */
import { Level4050 } from "../../game/subLevelCode4/Level4050";
import { adore, comeIn, laugh, motion, portrait, posing, rage, shock, sleep, swing } from "../kit/figures";
import { drawHand } from "../kit/figures/hands";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { courtyard } from "../kit/places";
import { at, box, disc, hang, line, picture, shape, stand, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { swaddled } from "../kit/swaddled";
import { dustbin, haystack, jar, table } from "../kit/things";
import { houseDeed } from "../kit/things/houseDeed";
import { turned } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";

/**
 * Several drawings are parts of others: POCKET goes into SAVINGS, BABY into the sling and the baby
 * item, PHOTO into LOCKET. They must be built in this order, and a change to a part shows wherever
 * it is used. In FLOWERED the trousers start at y 92 and the jacket, drawn over them, ends at 102,
 * so no gap opens at the waist; the flowers come last to lie on both.
 */
export default level(Level4050, () => {
	/** Wide ones with flowers, and narrow ones of silk. */
	const FLOWERED = picture(
		"wide flowered pyjamas",
		130,
		150,
		() =>
			shape("M30 92H100L108 146H71L65 114L59 146H22z", "#7450b3") +
			shape("M40 8H90L128 44L110 66L100 56V102H30V56L20 66L2 44z", "#8a63c9") +
			shape("M46 8H84L65 30z", "#f7f4ee") +
			line("M65 34V100", "#b79be6", 4) +
			[
				[46, 54],
				[84, 48],
				[82, 82],
				[46, 86],
				[18, 44],
				[112, 44],
				[42, 124],
				[88, 124],
			]
				.map(([x, y]) => disc(x, y, 8, "#ffb3c7") + disc(x, y, 3.5, "#ffd84f"))
				.join(""),
	);
	// The straps are drawn first and run to y 34, so the dress, whose edge starts at 30, hides
	// their ends. The lace follows the hem from x 10: one step of 12, four more of 12 and a last
	// one of 10 end at 80, the other corner of the hem. The t commands mirror the curve before
	// them, which makes the waves alternate.
	const SILK = picture(
		"narrow silk nightdress",
		90,
		130,
		() =>
			line("M28 4V34M62 4V34", "#e0527f", 5) +
			shape("M24 30Q45 48 66 30L62 62L80 118H10L28 62z", "#ff8fb3") +
			line("M10 118q6 10 12 0t12 0t12 0t12 0t12 0t10 0", "#ffffff", 6) +
			line("M30 62H60", "#ffffff", 6),
	);
	/** On her front; what she hides there looks out. */
	const POCKET = picture(
		{ name: "patch pocket", flat: true },
		84,
		58,
		() =>
			shape("M3 3H81V42L42 56L3 42z", "#0e8f88") +
			line("M3 12H81", "#4fc9bf", 4) +
			times(6, (i) => line(`M${13 + i * 11} 21h5`, "#bff0ea", 3)) +
			line("M12 26V36L42 47L72 36V26", "#4fc9bf", 3),
	);
	// The envelope goes in before the pocket, which covers its lower part. The envelope's top is
	// at 38 - 38 = 0 and the pocket's at 64 - 29 = 35, so about 35 units of red look out. The old
	// woman holds it as "ppkoudai", so it stays with her when she moves.
	const SAVINGS = picture(
		"red envelope in a pocket",
		84,
		94,
		() => hang(icon("red-envelope", 76), 42, 38) + hang(POCKET, 42, 64),
	);
	// Drawn upright because two users need it in different positions: the sling hangs it as it is,
	// and the "yinger" item turns it by -72 to lie on the ground, in a wider frame of 140 by 104.
	const BABY = picture("baby on the ground", 92, 134, () => hang(swaddled(), 46, 67, 0.7));
	/** So both hands are free to quarrel. */
	const slung = picture(
		"baby in a sling",
		130,
		200,
		() => line("M24 140Q22 50 50 6M106 140Q108 50 80 6", "#d94f7c", 15) + hang(BABY, 65, 132),
	);
	/** So he looked when he was that small. */
	const PHOTO = picture(
		"old photograph of a baby",
		120,
		120,
		() =>
			box(0, 0, 120, 120, "#a5683c", 8) +
			box(11, 11, 98, 98, "#f0dcae", 4) +
			hang(portrait("baby", 88, { face: "friendly" }), 60, 62),
	);
	/** She wears it as her daughter-in-law wears the baby. */
	const LOCKET = picture(
		"old photograph on a ribbon",
		120,
		200,
		() => line("M16 104Q22 40 46 6M104 104Q98 40 74 6", "#5b3f8f", 9) + hang(PHOTO, 60, 148, 0.86),
	);
	// The card is symmetrical about x 240: the portraits hang at 120 and 360, and both bars of the
	// cross have their middle there (212 + 28 and 231 + 9). The equals sign runs from 214 to 266;
	// a portrait of 170 reaches to 205 on the left and starts at 275 on the right, so larger faces
	// would run into it. The card starts hidden and is raised above the other things.
	const RECORD = picture({ name: "two babies on a card", flies: true }, 480, 330, () =>
		[
			box(0, 0, 480, 330, "#6cc4f5", 22),
			box(16, 16, 448, 298, "#ffffff", 14),
			box(212, 26, 56, 18, "#f0464d", 3),
			box(231, 7, 18, 56, "#f0464d", 3),
			hang(portrait("baby", 170, { face: "happy" }), 120, 170),
			line("M214 158H266M214 186H266", "#3a3340", 13),
			hang(portrait("baby", 170, { face: "happy" }), 360, 170),
			hang(icon("potato", 64), 120, 280),
			hang(icon("potato", 64), 360, 280),
		].join(""),
	);
	/** What she is looking for lies behind its lid. */
	const BIN = picture("dustbin with glasses", 130, 170, () =>
		[hang(icon("glasses", 66), 78, 30), stand(dustbin(), 65, 170)].join(""),
	);
	// The flag is part of the name, so the two drawings don't go by the same one. Both have the
	// same frame, which keeps the stool in place when "dengzi" changes from the broken look to the
	// whole one. In the broken look one leg lies along the ground and the seat drops by 48 over
	// 124.
	const stool = (isWhole: boolean) =>
		picture(`stool ${isWhole}`, 130, 110, () =>
			isWhole
				? line("M26 24L20 106M104 24L110 106", "#a5683c", 14) + box(0, 8, 130, 22, "#d99a5b", 9)
				: line("M26 34L20 106M70 104L126 98", "#a5683c", 14) + shape("M2 14L126 62L120 82L0 34z", "#d99a5b"),
		);
	/** He has what they are looking for. */
	const LURKING = picture("man in a jar", 200, 150, () =>
		[
			hang(portrait("man-curly-hair", 140, { face: "sly" }), 118, 74),
			hang(icon("meat-on-bone", 76), 58, 88),
			line("M82 128L92 150", "#8fc9ee", 24),
			at(80, 116, drawHand("#ffd9b5", 1, "fist", 0), 1.1, 180),
		].join(""),
	);
	/** What is seen of him comes out of it. */
	const FRONT = picture("front of a jar", 220, 178, () =>
		[
			shape("M10 0Q110 44 210 0Q240 120 190 168Q180 178 160 178H60Q40 178 30 168Q-20 120 10 0z", "#a8643f"),
			line("M10 2Q110 46 210 2", "#cf8a60", 12),
			shape("M40 60Q30 90 44 124Q54 124 52 92Q50 70 54 62z", "#cf8a60"),
		].join(""),
	);

	/** What one sees of a blow on the table. */
	const BANG = picture({ name: "blow on a table", flies: true, held: grip(0.2, 0.42) }, 170, 120, () =>
		["M30 74L4 66M44 46L24 22M85 36V4M126 46L146 22M140 74L166 66"]
			.map((rays) => line(rays, "#ffffff", 15) + line(rays, "#f0464d", 8))
			.join(""),
	);
	/** She beats on the table with every word. */
	const slams = motion(0.8, { face: "angry" }, (share, _, length) => {
		// The absolute value turns the downward half of the swing up again, so the hand never goes
		// below 10, the height of the table top. At 0 the hand is at 10, she leans by -9 and the
		// blow is shown; at 0.5 the hand is at 60, the lean is -6 and nothing is shown. The blow
		// appears below 0.4, that is, while the hand is lower than 50.
		const up = Math.abs(swing(share, length, 0.8));
		return {
			handR: [124, 10 + 100 * up],
			handL: [70, 42],
			lean: -9 + 6 * up,
			thing: up < 0.4 ? BANG : null,
		};
	});
	// Both women use this one pose under the same key, so a change to it alters them together. The
	// hands rest at the same point as the left hand in slams, which stays still while the right
	// one beats.
	const glares = posing({ handL: [70, 42], handR: [70, 42], lean: 3 }, { face: "cross", looks: "up" });

	// Items with both women in onto can be dropped on either, so a wrong choice can still be
	// answered. The baby and the photograph change their look on landing: one becomes the sling on
	// "xifu", the other the locket on "popo". The photograph has no hint of its own, since the
	// baby's hint names both.
	return {
		row: {
			configId: 4050,
			levelName: "婆媳矛盾",
			title: "婆婆和媳妇又吵起来了！\n十个办法，让她们和好",
			time: 120,
			tipType: "E",
		},
		clips: [effect("cut", "4050_jiandao"), effect("knock", "4050_chuizi")],
		...itemScene(Level4050, {
			place: courtyard({ only: ["wall", "gate"] }),
			// The order makes the man stand in the jar: first the jar, then the man, and FRONT
			// after him to cover his lower part. LURKING reaches down to 82 - 75 = 7 and FRONT up
			// to -76 + 89 = 13, so they overlap by 6 and no gap shows. Moving one of them means
			// moving the others. The haystack and the first cat share one position, and the cat
			// stays hidden at the start. Two of her extra looks have the ids of the pyjama items.
			things: (acts) => [
				motto("家和万事兴", "old"),
				thing("", jar({ width: 220, height: 200, water: false })).at(0, -62),
				thing("nanzi", LURKING).at(0, 82),
				person(
					"nan1",
					"man-curly-hair",
					{ clothes: "shirt", top: "sky" },
					{
						...acts("nan1"),
						idle: posing({ handL: [70, 42], handR: [100, 130] }, { face: "worried" }),
						owns: posing(
							{ handL: [20, 96], handR: [60, 186] },
							{ face: "shy", thing: icon("bone", 90), side: "left" },
						),
					},
				)
					.at(0, -140)
					.scaled(0.92)
					.hidden(),
				thing("", FRONT).at(0, -76),
				thing("zhuozi", table({ width: 230, height: 150 })).at(-30, -235),
				person(
					"popo",
					"old-woman",
					{ clothes: "tunic", top: "teal", build: "fat" },
					{
						...acts("popo"),
						idle: slams,
						calmed: posing({ handL: [70, 42], handR: [70, 42] }, { face: "calm" }),
						glares,
					},
					{
						yanjing: { hat: overHead(icon("glasses", 120)) },
						ppshuiyi: { clothes: "robe", top: "purple", pattern: "flowers" },
						nvshuiyi: { clothes: "gown", top: "pink" },
					},
				)
					.at(-244, -232)
					.scaled(1.06)
					.holding(thing("ppkoudai", SAVINGS).at(40, 133)),
				person(
					"xifu",
					"woman-red-hair",
					{ clothes: "frock", top: "yellow", bottom: "orange" },
					{ ...acts("xifu"), idle: rage(), glares },
				)
					.at(248, -232)
					.scaled(1.06),
				twoLooks("dengzi", stool(false), stool(true)).at(-276, -350),
				thing("cao_dui", haystack({ width: 190, height: 130 })).at(130, -336),
				thing("mao", icon("cat", 120)).at(130, -336).hidden(),
				thing("maomi", icon("cat", 110)).at(-118, -290).hidden(),
				twoLooks("lajitong", BIN, dustbin(true)).at(300, -318),
				person(
					"nv2",
					"woman-curly-hair",
					{ clothes: "apron", top: "green", holds: icon("popcorn", 120) },
					{ idle: laugh(), comes: comeIn() },
				)
					.at(0, -400)
					.hidden(),
				thing("bing_li_2", RECORD).at(0, -70).above(1).hidden(),
			],
			tray: { columns: 6, cell: 88 },
			items: {
				fangchanzheng: {
					look: houseDeed(),
					onto: ["popo", "xifu"],
					plays: shock(),
					lands: { at: [-290, 432], size: 104 },
					hint: "红色房产证给婆婆",
					says: "房子写谁的名？……银行的，还有二十九年。",
				},
				jiandao: { look: "scissors", onto: "cao_dui" },
				mao: {
					by: "tap",
					plays: adore({ thing: icon("cat", 120) }),
					hint: "剪刀拖到草堆，再点里面的猫",
					says: "咪咪！原来不是她把你赶走的！",
				},
				lajitong: {
					by: "tap",
					plays: shock(),
					hint: "点一下垃圾桶，婆婆的眼镜在里面",
					says: "我的老花镜！谁扔的？……哦，我扔的。",
				},
				zhuozi: {
					by: "tap",
					plays: posing({ handL: [70, 42], handR: [112, 60], lean: -8 }, { face: "startled" }),
					hint: "点一下桌子，推开它",
					says: "桌子呢？！没桌子拍，我吵不响啊！",
				},
				nanzi: {
					by: "tap",
					plays: posing({ handL: [112, 150], handR: [112, 150] }, { face: "worried" }),
					hint: "点一下缸里的男人，请他出来",
					says: "妈说得对！老婆说得也对！……我能回缸里吗？",
				},
				ppkoudai: {
					by: "tap",
					plays: adore({ thing: icon("red-envelope", 110) }),
					hint: "点一下婆婆口袋里的红包",
					says: "红包给我的？妈，您骂人的声音真好听！",
				},
				ppshuiyi: {
					look: FLOWERED,
					plays: sleep(),
					hint: "紫色花睡衣给婆婆换上",
					says: "一穿睡衣就犯困。明早八点，接着吵。",
				},
				yinger: {
					look: turned(BABY, -72, 140, 104),
					at: [-30, -346],
					onto: ["popo", "xifu"],
					lands: { at: [-4, 150], size: 196, on: "xifu", part: "body", look: slung },
					hint: "地上的宝宝和旧照片，都给婆婆",
					says: "爷儿俩小时候一模一样！……都像土豆。",
				},
				nanziqinsheng: {
					look: PHOTO,
					onto: ["popo", "xifu"],
					lands: { at: [-4, 172], size: 168, on: "popo", part: "body", look: LOCKET },
				},
				zuoxiachuizi: {
					look: "hammer",
					at: [-160, -364],
					onto: "dengzi",
					plays: laugh(),
					hint: "左下角的锤子，拖到坏凳子上",
					says: "凳子不晃了！昨天那一跤，原来不怪她。",
				},
				shexiangji: {
					look: "movie-camera",
					onto: ["popo", "xifu"],
					plays: posing({ handL: [70, 42], handR: [46, 210] }, { face: "shy" }),
					lands: { at: [4, 432], size: 110 },
					hint: "摄像机给媳妇，笑一个",
					says: "在直播？！妈，快，我给您梳梳头！",
				},
				nvshuiyi: { look: SILK, plays: shock(), says: [["xifu", "我的新睡衣！裂开了！！"]] },
			},
			voices: { popo: "oldWoman", xifu: "woman", nan1: "man", nv2: "woman" },
			lines: {
				1: ["popo", "锅里最后一块肉，是不是你吃了？！"],
				17: ["xifu", "妈，我还以为是您！"],
				13: ["nan1", "那个……肉是我吃的。"],
				14: ["popo", "媳妇，晚饭做几个人的？"],
				15: ["xifu", "妈，做两个人的。"],
				16: ["nv2", "接着吵，接着吵！我带了爆米花！"],
				18: ["popo", "拿走！我正吵着呢！"],
				19: ["xifu", "等一下，我还没吵完！"],
				20: ["xifu", "这件太大，能装下两个我！"],
				21: ["xifu", "我的新睡衣！放回去，别弄坏了！"],
				22: ["nan1", "别找我！两边我都惹不起！"],
				24: ["popo", "儿子小时候！……这脸，刚才在哪儿见过？"],
				25: ["xifu", "宝宝，你到底像谁呀？"],
				26: ["popo", "别拉我，我还没说完！"],
				27: ["xifu", "别劝我，先劝妈！"],
				28: ["popo", "草堆里谁在喵喵叫？"],
				23: ["xifu", "妈，那件是我的！您一穿就撑破！"],
			},
		}),
	};
});
