import { Level4024 } from "../../game/subLevelCode4/Level4024";
import { combined } from "../kit/combined";
import { cheer, climb, dance, laugh, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { facade } from "../kit/places";
import { box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { balcony, branch, door, hole, houseWindow, nailPolish, streetLamp } from "../kit/things";
import { onTripod } from "../kit/things/onTripod";
import { squeakyChicken } from "../kit/things/squeakyChicken";
import { walkingStick } from "../kit/things/walkingStick";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person, unaware } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";
import { bareRails, way } from "../scene/way";

export default level(Level4024, () => {
	const pipe = picture(
		"pipe",
		92,
		92,
		() =>
			line("M20 82V30H80", "#8fa5b5", 20) +
			box(6, 70, 28, 14, "#6f8596", 4) +
			box(70, 16, 14, 28, "#6f8596", 4),
	);
	/** They stretch, and hold trousers up. */
	const braces = picture(
		"braces",
		100,
		100,
		() =>
			line("M24 14Q30 46 72 86M76 14Q70 46 28 86", "#b5362a", 13) +
			line("M24 14Q30 46 72 86M76 14Q70 46 28 86", "#f0705f", 8) +
			shape("M50 40L62 53L50 66L38 53z", "#7a4a21") +
			[24, 76, 28, 72].map((x, i) => box(x - 8, i < 2 ? 2 : 82, 16, 16, "#f2b84a", 4)).join(""),
	);
	/** Somebody has hung two wishes on it. */
	const wishing = picture(
		"branch with wishes",
		150,
		120,
		() =>
			line("M62 44V62M114 56V68", "#c98f52", 3) +
			box(50, 60, 24, 52, "#f0464d", 3) +
			box(102, 66, 24, 50, "#ffcf4a", 3) +
			line("M62 70V100M114 76V104", "#fff6e4", 5) +
			markup(branch()),
	);
	/** A hole with sharp edges in the pane, and cracks around it. */
	const smashed = picture(
		"smashed pane",
		126,
		126,
		() =>
			line(
				"M63 63L8 16M63 63L4 74M63 63L30 120M63 63L92 122M63 63L122 80M63 63L112 10M63 63L58 4",
				"#cfe3f7",
				4,
			) +
			shape(
				"M24 40L44 34L52 16L70 34L98 22L92 48L112 66L88 76L92 104L66 92L44 108L42 82L16 78L34 60z",
				"#0f1330",
			),
	);
	/** They come out of the lit window, and shine like it. */
	const notes = picture(
		"music from the window",
		130,
		120,
		() =>
			line("M28 92V34L74 22V80", "#ffe08a", 8) +
			oval(18, 94, 15, 11, "#ffe08a") +
			oval(64, 82, 15, 11, "#ffe08a") +
			line("M110 54V12Q114 26 126 28", "#ffc2d8", 7) +
			oval(102, 56, 12, 9, "#ffc2d8"),
	);
	/** Its storeys: rough stone below, a ledge under each floor, and larger stones at the corner. */
	const storeys = picture(
		"storeys of the house",
		900,
		760,
		() =>
			box(0, 440, 900, 320, "#c9a8c4") +
			times(4, (row) =>
				times(8, (i) =>
					box(
						i * 130 - (row % 2) * 65 + 4,
						446 + row * 80,
						122,
						72,
						(i + row) % 3 ? "#d8b9d0" : "#cdadc8",
						6,
					),
				),
			) +
			[0, 410]
				.map(
					(y) =>
						box(0, y + 30, 900, 14, "#9f83a8") +
						box(0, y, 900, 32, "#f4dfee") +
						box(0, y + 20, 900, 12, "#d3b6d2") +
						times(15, (i) => box(i * 62 + 10, y + 30, 20, 16, "#e3c9e0", 3)),
				)
				.join(""),
	);
	const burrow = hole({ broken: true, width: 120, height: 100 });
	/** Somebody looks out of it. */
	const inhabited = combined(burrow, [
		picture("eyes in the dark", 60, 30, () =>
			[16, 44].map((x) => disc(x, 15, 12, "#fff6c8") + disc(x - 3, 17, 6, "#3a2a2a")).join(""),
		),
		0,
		2,
	]);
	const ladder = [15, [-200, -205], [27, 33]] as const;
	const wide = { width: 160, height: 180, time: "night", behind: "plant" } as const;
	const HANGER = picture(
		"clothes hanger",
		100,
		80,
		() =>
			line("M50 34V24Q64 22 62 12Q58 2 46 6", "#d9a05c", 6) +
			line("M50 32L8 62Q4 72 14 72H86Q96 72 92 62z", "#d9a05c", 8),
	);
	/** What hangs in there is seen from the street. */
	const withHanger = picture("window with a hanger", 160, 180, () =>
		[hang(houseWindow(wide), 80, 90), hang(HANGER, 80, 84), box(76, 14, 8, 140, "#fffaf0")].join(""),
	);

	return {
		row: {
			configId: 4024,
			levelName: "男友在干嘛",
			title: "他说在加班，窗里怎么有音乐？\n搭个梯子上去看看",
			time: 150,
			tipType: "E",
		},
		card: { at: [190, 430], width: 430 },
		...itemScene(Level4024, {
			place: facade({ only: [], wall: "#e7cfe8", time: "night" }),
			things: () => [
				thing("", storeys).at(0, 250),
				// Tall phones show another floor.
				[-285, 0, 285].map((x, i) =>
					thing(
						["left flat", "flat", "right flat"][i],
						houseWindow({
							width: 160,
							height: 190,
							time: "night",
							behind: (["plant", "cat", "lamp"] as const)[i],
							flowers: i === 1,
						}),
					).at(x, 705),
				),
				thing(
					"lit window",
					houseWindow({ width: 280, height: 350, lit: true, behind: "lamp", color: "#f4b8b0" }),
				).at(228, 394),
				unaware(
					person(
						"nan",
						"man-curly-hair",
						{ clothes: "tunic", top: "yellow" },
						{
							idle: dance(),
							"4024_17": cheer({ face: "shocked", thing: icon("ring", 180) }),
						},
					),
				)
					.at(222, 184)
					.scaled(0.82),
				thing("", balcony({ width: 290 })).at(228, 234),
				thing("", notes).at(20, 480).scaled(1.2),
				twoLooks("men", door({ width: 130, height: 230 }), door({ width: 130, height: 230, open: true })).at(
					-285,
					375,
				),
				thing("", balcony({ width: 190, height: 92 })).at(-285, 276),
				twoLooks("chuang", withHanger, combined(houseWindow(wide), [smashed, 0, 8])).at(-110, 390),
				twoLooks("dong", inhabited, burrow).at(322, 176),
				thing("", streetLamp({ height: 330, on: true })).at(212, -97),
				bareRails(...ladder, 50),
				way(...ladder, { size: 50 }).inSight(),
				person(
					"nv_1",
					"woman",
					{ clothes: "overalls", top: "orange" },
					{
						// She would be up there already, if it had any rungs.
						idle: posing(
							{ handL: [-34, 128], handR: [104, 170], lean: -12, head: 2, legR: 22 },
							{ watches: "up right", face: "angry", carries: true },
						),
						climb,
						"4024_17": laugh,
					},
				)
					.at(-226, -290)
					.scaled(1.18),
				// They stand before the ladder: nobody steps on their faces.
				person(
					"da_ma",
					"old-woman",
					{ clothes: "tunic", top: "red" },
					{
						idle: posing({ handL: [72, 60], handR: [18, 66], lean: -3 }, { face: "laughing" }),
						cheers: cheer,
					},
					{ guai_zhang: { holds: walkingStick(180), holdsIn: "left" } },
				)
					.at(96, -284)
					.scaled(0.86),
				person(
					"nv_2",
					"woman-curly-hair",
					{ clothes: "frock", top: "mint" },
					{
						idle: posing(
							{ handL: [30, 180], handR: [60, 122], lean: 5 },
							{ watches: "up", face: "startled" },
						),
						cheers: cheer,
					},
					{ zhi_jia: { holds: nailPolish() } },
				)
					.at(272, -236)
					.scaled(0.78),
			],
			tray: { columns: 5, cell: 100 },
			onto: "nv_1",
			speaker: "nv_1",
			items: {
				jian_jiao_ji: {
					look: squeakyChicken(),
					hint: "尖叫鸡拖到梯子上，轻点踩",
					says: "尖叫鸡！轻点踩，别让它告密！",
				},
				shu_zhi: {
					look: wishing,
					hint: "挂纸条的树枝拖到梯子上",
					says: "树枝上挂着愿望：“想看热闹”。",
				},
				gou: { look: "dog", hint: "小狗拖到梯子上，它也想看", says: "狗狗竖起了耳朵：带我一个！" },
				zhi_bo_jia: {
					look: onTripod("mobile-phone"),
					hint: "手机架拖到梯子上，开播",
					says: "家人们，马上带你们看真相！",
				},
				shui_guan1: { look: pipe, hint: "水管拖到梯子上", says: "水管漏了……漏出一点音乐声。" },
				she_1: { look: "snake", hint: "绿蛇拖到梯子上，它自己会爬", says: "蛇说：我脖子长，我先看！" },
				guai_zhang: {
					look: walkingStick(100),
					hint: "大妈手里的拐杖拖到梯子上，她比你还急",
					says: [["da_ma", "拿去！看完第一个告诉我！"]],
				},
				lao_shu: {
					look: "mouse",
					at: [322, 176],
					hint: "点一下右边墙上的洞，里面的老鼠拖到梯子上",
					says: "老鼠：我住隔壁，天天听他跺脚！",
				},
				chang_jinglu: {
					look: "giraffe",
					at: [-285, 360],
					hint: "点开左边楼上的门，里面的长颈鹿拖到梯子上",
					says: "长颈鹿：我早看见了，不剧透。",
				},
				zhi_jia: {
					look: nailPolish(),
					hint: "绿裙姑娘手里的指甲油，拖到梯子上",
					says: [["nv_2", "踩我的指甲油！有瓜一起吃！"]],
				},
				bei_dai: { look: braces, hint: "红背带拖到梯子上", says: "背带一踩就弹……哎哟，省了两步！" },
				yi_jia: {
					look: HANGER,
					at: [-110, 380],
					hint: "锤子敲开门旁边的小窗，里面的衣架拖到梯子上",
					says: "邻居的衣架！回头赔他一扇窗。",
				},
				ru_zhi: { look: "butter", hint: "黄油拖到梯子上，小心滑", says: "黄油？！滑……滑……站住了！" },
				xie: {
					look: "high-heeled-shoe",
					hint: "高跟鞋拖到梯子上，她懂的",
					says: "高跟鞋垫上，又高了八厘米！",
				},
				chui_zi: {
					look: "hammer",
					hint: "敲过窗的锤子，也拖到梯子上",
					says: "锤子卖力干活，今天也上了个台阶！",
				},
				dong: { by: "tap" },
				men: { by: "tap" },
				"chui_zi>chuang": {},
				nan: { by: "tap" },
				chuang: { by: "tap" },
				"left flat": { by: "tap" },
				flat: { by: "tap" },
				"right flat": { by: "tap" },
			},
			voices: { nv_1: "woman", nan: "man", da_ma: "oldWoman", nv_2: "girl" },
			lines: {
				1: ["nv_1", "加班？加班要放着音乐扭来扭去？"],
				17: ["nv_1", "锤子先留着，待会儿还要干活！"],
				30: ["nv_1", "嘘，他听不见！先搭好梯子。"],
				31: ["da_ma", "那是我家！哪儿有动静，你敲哪儿！"],
				32: ["da_ma", "那扇窗呀，卡住三年了！"],
				35: ["da_ma", "衣架在玻璃里头！窗卡死了，手可掰不开！"],
				33: ["da_ma", "那扇门从来不锁！"],
				34: ["da_ma", "这墙里老是吱吱叫，吵得我睡不着！"],
				18: ["nan", "你怎么上来了？！我在练求婚舞！"],
				19: ["nv_1", "……那我先爬下去，你当没看见我。"],
				20: ["da_ma", "爬什么爬！快答应他呀！"],
			},
		}),
	};
});
