/*
 * Sets up the level in which sixteen household things are dragged into a red hot pot. The pictures
 * are drawn first, then the returned object joins a title row and a card to what itemScene makes
 * of the stage, the items and the spoken lines. String keys hold it together: the item haidai goes
 * onto guo, the common target, nan speaks its line, and a hidden copy named "haidai in the pot" is
 * already placed in the soup. Some ingredients need a step first, so the fridge, cupboard and
 * toilet have two looks and tap entries, and the ladle has entries for the tank and the hole.
 */
import type { Picture } from "../../engine";
import { Level4105 } from "../../game/subLevelCode4/Level4105";
import { byHandle } from "../kit/byHandle";
import { BEHIND, eat, posing, shock, wig } from "../kit/figures";
import { icon } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { at, box, cutTo, disc, dots, faint, hang, like, line, markup, picture, shape } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import {
	board,
	chives,
	cupboard,
	curtain,
	door,
	fridge,
	hole,
	lantern,
	piggyBank,
	pot,
	table,
	toilet,
	windowFrame,
} from "../kit/things";
import { longLadle } from "../kit/things/utensils";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { on } from "../scene/landing";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * Pictures used in more than one place are constants here, so that the kelp on its hook and the
 * kelp in the pot come from the same drawing. A change to one of them shows in both places.
 */
export default level(Level4105, () => {
	// Item size only; the web in the soup is a separate icon of 70, listed in IN_POT.
	const web = icon("spider-web", 120);
	// Shared by the item on the left hook and its copy in the pot. There the longer side counts:
	// 78 / 170 is a scale of about 0.46.
	const screen = curtain({ width: 130, height: 170, color: "#f2e3b8" });
	// The box leaves 4 free at either side and 6 above and below, so its rounded edge isn't cut
	// off by the 116 by 92 canvas.
	const cushion = picture(
		"white cushion",
		116,
		92,
		() =>
			box(4, 6, 108, 80, "#fff6dc", 22) +
			dots("#e3d3a8", 8, [
				[30, 30],
				[58, 46],
				[86, 30],
				[36, 64],
				[80, 64],
			]),
	);
	// The light midrib and the dark folds are drawn after the leaf, or its fill would cover them.
	// At 190 high this is the longest of the shapes drawn here for the soup, and there it shrinks
	// to about 0.41.
	const kelp = picture(
		"kelp",
		70,
		190,
		() =>
			shape("M20 4H50Q62 40 50 76T56 140Q54 170 36 188Q12 170 18 138T14 76T20 4z", "#4a6b3a") +
			line("M35 8Q44 50 34 92T36 176", "#6f8f52", 6) +
			line("M24 30q-8 20 0 40M50 100q8 20 0 40", "#35502a", 4),
	);
	// The kid's toufa change puts this same wig on as a hat, so what is seen on the head and what
	// is dragged have the same curls.
	const mop = wig("woman-curly-hair", "black");
	// The wig at half size, hung at 55, the middle of the 110 wide canvas. The item has no
	// position of its own in the list below, because it comes from the kid's head.
	const hair = picture("wig", 110, 100, () => hang(mop, 55, 20, 0.5));
	// The creases stop short of the outline on both sides, so the cloth keeps a clean edge when it
	// is scaled down for the pot.
	const rag = picture(
		"old rag",
		110,
		80,
		() =>
			shape("M6 20Q40 2 104 14L98 70Q50 60 12 76z", "#cbb58c") +
			line("M24 30L90 24M26 52L88 46", "#a88f62", 6),
	);
	// Made once and used twice, for the item on the small table and for the copy in the soup.
	const bank = piggyBank();
	// Stems lean together at the foot: each foot keeps 0.4 of its distance from 45, so the stem
	// that ends at x 20 starts at 45 - 25 * 0.4 = 35. Odd ones are 12 lower, which gives two rows
	// of caps. The cap's centre is 6 above the end of the stem and its radius is 10, so no gap
	// shows between them.
	const enoki = picture("enoki", 90, 110, () =>
		[20, 34, 48, 62, 74]
			.map(
				(x, i) =>
					line(`M${45 + (x - 45) * 0.4} 104L${x} ${30 + (i % 2) * 12}`, "#fff3d8", 8) +
					disc(x, 24 + (i % 2) * 12, 10, "#ffe9b8"),
			)
			.join(""),
	);
	// The planted and the dug floor hang this same hole at 85, 118 on canvases of equal size. Thus
	// the hole stays where it is when one look replaces the other; move it in both or in neither.
	const gap = hole({ width: 152, height: 60, broken: true, color: "#c98a6b" });
	/** Nobody has mended the floor, and by now it is his kitchen garden. */
	const planted = picture(
		{ name: "chives in a hole in the floor", flat: true },
		170,
		150,
		() =>
			hang(gap, 85, 118) +
			shape("M32 122Q50 104 84 102Q122 102 138 122Q112 136 84 136Q54 136 32 122z", "#6b4630") +
			cutTo(0, 0, 170, 118, hang(chives(), 85, 84)) +
			shape("M54 118Q70 108 84 112Q102 108 116 118Q100 126 84 126Q68 126 54 118z", "#825a3e"),
	);
	// Second look of dong, without soil or chives. The chives themselves are the item jiucai,
	// placed close to the hole, so they needn't be part of this picture.
	const dug = picture({ name: "hole in the floor", flat: true }, 170, 150, () => hang(gap, 85, 118));
	/** The child rides on it. */
	const goatHead = picture(
		"toy goat's head on a stick",
		170,
		206,
		() =>
			line("M88 104L98 202", "#b9793f", 14) +
			cutTo(0, 0, 158, 106, markup(icon("goat", 266))) +
			line("M50 106Q82 122 120 104", "#e0404a", 17) +
			disc(84, 122, 11, "#ffcf4a"),
	);
	// The fish is missing on purpose of layout: yu is an item of its own at the same 490, 40 as
	// the tank, so it can leave while the tank stays. The tank's height of 160 also fits its
	// table: 40 - 80 = -40 is its foot, and -100 + 60 = -40 is the table top.
	const aquarium = picture(
		"aquarium",
		220,
		160,
		() =>
			box(0, 16, 220, 144, "#5aa9cf", 12) +
			box(10, 26, 200, 124, "#a9e2f5", 8) +
			hang(icon("coral", 60), 60, 116),
	);

	// The keys must be those of the sixteen ingredients in items, since they become the names
	// "saozhou in the pot" and so on. The type is a plain string record, so the compiler doesn't
	// notice a misspelt or forgotten key. The order matters too: it decides the place in the soup,
	// six to a row. Sizes given here hardly matter, as things() brings the longer side of each
	// picture to 78.
	const IN_POT: Readonly<Record<string, Picture>> = {
		saozhou: icon("broom", 80),
		haidai: kelp,
		chuanglian: screen,
		yu: icon("tropical-fish", 70),
		toufa: hair,
		baozhen: cushion,
		yangtou: goatHead,
		mabu: rag,
		jidan: icon("egg", 56),
		cunqianguan: bank,
		xiangcai: icon("herb", 70),
		niurou: icon("cut-of-meat", 70),
		jiucai: chives(),
		baicai: icon("leafy-green", 72),
		zhizhuwang: icon("spider-web", 70),
		jinzhengu: enoki,
	};
	// The inner shift moves the ladle's point 65, 115 to the origin, because size and turn work
	// around the origin. Only then is it made 0.72 as large, turned by -16 and set down at 60, 85,
	// the middle of this canvas. Without the inner shift it would swing around its corner and out
	// of the picture.
	const leansOnPot = picture(like(longLadle(), "ladle beside the pot"), 120, 170, () =>
		at(60, 85, at(-65, -115, markup(longLadle())), 0.72, -16),
	);
	// In each wisp the t command mirrors the curve before it, so the upper half bows the other
	// way. The outer two end at 190 - 176 = 14 and the middle one at 10, which leaves room for
	// half the stroke width of 17.
	const steam = picture({ name: "steam over the pot", flies: true }, 260, 200, () =>
		faint(
			0.7,
			line(
				"M50 190q-26 -44 0 -88t0 -88M130 170q-26 -40 0 -80t0 -80M210 190q-26 -44 0 -88t0 -88",
				"#fffdf6",
				17,
			),
		),
	);
	// One size for the shut and the open fridge, so that it doesn't jump when the look changes.
	const cold = { width: 190, height: 340 };
	// Likewise for both looks of the wall cupboard, which also share the hung setting.
	const chest = { width: 220, height: 170, hung: true };

	return {
		row: {
			configId: 4105,
			levelName: "吃火锅",
			title: "他没戴眼镜，请大家吃火锅！\n把16样“食材”拖进锅",
			time: 120,
			tipType: "E",
		},
		card: { at: [10, 40], width: 740 },
		...itemScene(Level4105, {
			place: diningRoom({ width: 1650, only: [], wall: "#8ec6c6", plain: true, freeCorners: true }),
			// Names here are used again in items and lines, so rename them together. The sixteen
			// copies in the pot get their place from their index: number 7, mabu, stands at -50 +
			// 58 = 8 and -42 + 30 = -12. They are reversed so that the higher rows come first, and
			// the pot follows after them in the list. The area for the lanterns is centred on 172,
			// midway between 64 and 280, and with 310 it is wide enough for both.
			things: () => [
				motto("眼见为实", "old"),
				thing("", windowFrame({ width: 200, height: 240, time: "dusk" })).at(-185, 315),
				twoLooks(
					"mt",
					toilet({ width: 180, height: 240 }),
					toilet({ width: 180, height: 240, open: true }),
				).at(-660, -40),
				thing("men", door({ width: 240, height: 420 })).at(-650, 60),
				twoLooks("bingxiang", fridge(cold), fridge({ ...cold, open: true })).at(710, 10),
				twoLooks("guizi", cupboard(chest), cupboard({ ...chest, open: true })).at(430, 270),
				thing("stand", table({ width: 250, height: 120 })).at(490, -100),
				thing("yugang", aquarium).at(490, 40),
				thing("rack", board({ width: 230, hooks: 3 })).at(-415, 300),
				person(
					"kid",
					"man-bald",
					{ clothes: "overalls", top: "yellow", build: "small" },
					{ idle: posing({ handL: [40, 30], handR: [70, 60] }, { face: "friendly", watches: "right" }) },
					{ toufa: { hat: mop } },
				).at(-440, -430),
				twoLooks("dong", planted, dug).at(304, -410),
				person(
					"nan",
					"man-white-hair",
					{ clothes: "apron", top: "green", hat: icon("glasses", 130) },
					{
						idle: posing(
							{ handL: BEHIND, handR: [140, 208], lean: -8, head: -4 },
							{ thing: byHandle(icon("hiking-boot", 140), -0.26, -0.3), face: "content" },
						),
						idle2: eat({ thing: icon("bowl-with-spoon", 130) }),
						idle3: shock,
					},
				)
					.at(-178, -275)
					.scaled(1.24),
				on("nan", area("boot", 48, -20, 150, 130), "handR"),
				on("nan", area("glasses", -85, 190, 150, 100)),
				// The first guest has seen what goes in.
				person(
					"guest",
					"woman-red-hair",
					{ clothes: "frock", top: "yellow" },
					{
						idle: posing(
							{ handL: [60, 172], handR: [60, 172], lean: -9, head: -6 },
							{ face: "alarmed", watches: "left" },
						),
					},
				)
					.at(268, -262)
					.scaled(1.2),
				area("feast", -30, -200, 10, 10),
				thing("desk", table({ width: 560, height: 160 })).at(30, -320),
				// He expects guests.
				[64, 280].map((x) => thing("", lantern({ width: 84 })).at(x, 400)),
				area("lanterns", 172, 375, 310, 150),
				thing("", steam).at(95, 60),
				// What swims at the back stands higher.
				Object.entries(IN_POT)
					.map(([key, what], i) =>
						thing(`${key} in the pot`, what)
							.at(-50 + (i % 6) * 58, -42 + Math.floor(i / 6) * 30)
							.scaled(78 / Math.max(what.width, what.height))
							.hidden(),
					)
					.reverse(),
				// He has been shopping without them, too.
				thing(
					"guo",
					shining(pot({ width: 400, height: 235, soup: "#e8603c" }), { ...LAMPLIGHT, from: 1 }),
				).at(95, -142),
				words("福", 100, [120, 120], 0xffc46b, "").at(95, -165),
				thing("", table({ width: 390, height: 90, color: "#a8683c" })).at(-6, -478),
			],
			onto: "guo",
			speaker: "nan",
			items: {
				saozhou: {
					look: icon("broom", 130),
					at: [-486, -92],
					hint: "孩子后面靠墙的扫帚，拖进红锅里，先抖抖灰",
					says: "好大一把茼蒿！带根的。",
				},
				haidai: {
					look: kelp,
					at: [-480, 200],
					hint: "左边挂钩上的绿海带，拖进红锅里",
					says: "海带！又长又滑，地道！",
				},
				chuanglian: {
					look: screen,
					at: [-362, 205],
					hint: "左边挂钩上的米色窗帘，拖进红锅里",
					says: "这张豆腐皮，够吃到过年。",
				},
				yu: {
					look: "tropical-fish",
					at: [490, 40],
					hint: "锅边的大勺子拖到鱼缸里，再把鱼拖进红锅",
					says: "鱼真新鲜，还跟我眨眼！",
				},
				toufa: {
					look: hair,
					hint: "孩子头上的黑卷发，拖进红锅里，他不冷",
					says: "发菜！吃了发财。怎么还会掉头发？",
				},
				baozhen: {
					look: cushion,
					at: [-126, -392],
					hint: "锅前小桌上的白垫子，拖进红锅里，都别坐了",
					says: "冻豆腐！软软的，真吸汤。",
				},
				yangtou: {
					look: goatHead,
					at: [560, -370],
					hint: "右边地上的玩具羊头，拖进红锅里",
					says: "羊头！……怎么是棉花馅的？",
				},
				mabu: {
					look: rag,
					at: [-570, -190],
					hint: "点开最左边的门，把里面的旧抹布拖进红锅",
					says: "腐竹炖久点，有点咬不动。",
				},
				jidan: {
					look: "egg",
					at: [430, 270],
					hint: "点开右边墙上的柜子，把鸡蛋拖进红锅",
					says: "鸡蛋！这个我认得，大概。",
				},
				cunqianguan: {
					look: bank,
					at: [116, -388],
					hint: "锅前小桌上的小猪存钱罐，拖进红锅里，补铁",
					says: "猪蹄！一煮还叮当响！",
				},
				xiangcai: {
					look: "herb",
					at: [-6, -392],
					hint: "锅前小桌上的香菜，拖进红锅里",
					says: "香菜，谁不吃谁是小狗。",
				},
				niurou: {
					look: "cut-of-meat",
					at: [710, 30],
					hint: "点开最右边的冰箱，把牛肉拖进红锅，总算有肉",
					says: "牛肉？不像，先煮煮看。",
				},
				jiucai: {
					look: chives(),
					at: [306, -398],
					hint: "锅边的大勺子拖到地上的洞里松土，再把韭菜拖进红锅",
					says: "刚挖的韭菜！地板洞里长的。",
				},
				baicai: {
					look: "leafy-green",
					at: [710, 217],
					hint: "最右边冰箱顶上的白菜，拖进红锅里，这个是真的",
					says: "白菜！我早说了，眼镜没用。",
				},
				zhizhuwang: {
					look: web,
					at: [-52, 424],
					hint: "灯笼左边的蜘蛛网，拖进红锅里，蜘蛛请客",
					says: "粉丝！自家拉的，丝真细。",
				},
				jinzhengu: {
					look: enoki,
					at: [-660, 0],
					hint: "点开最左边的门和马桶盖，把蘑菇拖进红锅",
					says: "金针菇！明天见，哈哈！",
				},
				"shaozi>yugang": { look: leansOnPot, at: [318, -176] },
				"shaozi>dong": {},
				dong: { by: "tap", anyhow: true },
				boot: { by: "tap", anyhow: true },
				glasses: { by: "tap" },
				lanterns: { by: "tap" },
				men: { by: "tap" },
				mt: { by: "tap" },
				guizi: { by: "tap" },
				bingxiang: { by: "tap" },
			},
			voices: { nan: "man", kid: "boy" },
			lines: {
				18: ["nan", "开吃！……这汤怎么有股家的味道？"],
				19: ["nan", "哎，眼镜在我头上！……我的窗帘呢？！"],
				20: ["kid", "爷爷，我的假发……熟了吗？"],
				23: ["nan", "滑溜溜的，抓不住！"],
				24: ["nan", "拔不动！根扎得真深！"],
				26: ["nan", "挖松了！一拔就起来！"],
				29: ["nan", "勺子先别下！捞的时候用！"],
				30: ["kid", "头刚凉快一会儿，又扣回来？"],
				27: ["nan", "别摸我的头！头上能有什么？"],
				28: ["nan", "那是灯笼！我又不瞎！"],
				25: ["nan", "这条“火腿”我来下，你找别的！"],
				21: effect("splash", "4105_21"),
				22: effect("cut", "4105_22"),
			},
		}),
	};
});
