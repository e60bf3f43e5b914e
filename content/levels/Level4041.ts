/*
 * Stages a quarrel between a petrol car and an electric one, in which the player taps out six
 * faults of each, and a third car that runs on rice. Things are placed by name, and the entry of
 * the same name in `items` turns a tap into a fault with a picture for the list, a hint and a
 * taunt from the other car. Taunts written as a plain text belong to `speaker`, the petrol car;
 * those of the electric car name her. Some faults hide behind a first gesture, so the fault sits
 * on the closing of a card and not on the thing first touched.
 */
import type { Picture } from "../../engine";
import { Level4041 } from "../../game/subLevelCode4/Level4041";
import { faced } from "../kit/faced";
import { breathe, hop, posing, run, shiver } from "../kit/figures";
import { lit } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { waitingHall } from "../kit/places";
import { at, box, cutTo, disc, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { car, chargingPole, table } from "../kit/things";
import { level } from "../level";
import { faultList } from "../scene/faultList";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { higher } from "../scene/tall";
import { area, thing } from "../scene/thing";
import { words } from "../scene/words";
import { writtenCard } from "../scene/writtenCard";

/**
 * Taken from the second parameter of `faced`, so a mood that `faced` doesn't accept fails to
 * compile here. It goes by position: another parameter put before the mood would change this type.
 */
type Mood = Parameters<typeof faced>[1];

/**
 * `SMOKE`, `PLATE` and `POLICY` are used twice, as things in the hall and, through `fault`, as the
 * picture on the list, so they have to stay readable at both sizes.
 */
export default level(Level4041, () => {
	// Its front points to the right, towards the other car: the bonnet area lies at x -102 and the
	// rear at -312, with the car at -184. That goes with the 1 passed to `quarrels`.
	const FUEL = car({ color: "#e8563f" });
	// `left` turns it to face the petrol car, and has to go with the -1 passed to `quarrels`, or
	// the face would sit towards its back.
	const ELECTRIC = car({ color: "#3fb7c9", left: true });
	/** It runs on rice: a pot on wheels. */
	const RICE = picture("rice car", 250, 210, () =>
		[
			[62, 188].map((x) => disc(x, 180, 28, "#37323f") + disc(x, 180, 15, "#e3e8ee")).join(""),
			lit("#fff6ea", (fill) => shape("M16 64H234Q240 176 196 182H54Q10 176 16 64z", fill)),
			box(8, 50, 234, 22, "#e8563f", 10),
			lit("#fff6ea", (fill) => shape("M24 52Q34 8 125 6T226 52z", fill)),
			box(100, 0, 50, 14, "#e8563f", 7),
			box(24, 156, 202, 12, "#e8563f", 5),
		].join(""),
	);
	// The pipe ends at 96, the right edge of the picture, because the cloud is placed to the left
	// of the car and the pipe has to meet its back.
	const SMOKE = picture({ name: "exhaust", flies: true }, 96, 84, () =>
		[
			disc(30, 50, 24, "#5b5560"),
			disc(56, 32, 26, "#6d6672"),
			disc(68, 58, 18, "#5b5560"),
			box(70, 66, 26, 12, "#98a3b2", 4),
		].join(""),
	);
	const CAP = picture(
		"fuel cap",
		62,
		62,
		() => disc(31, 31, 30, "#a8301f") + disc(31, 31, 23, "#f3ead8") + hang(icon("fuel-pump", 34), 31, 31),
	);
	// Four white blocks stand in for the characters. They start at 14, 33, 52 and 71, and the last
	// ends at 82, which leaves the same 14 at the right as at the left.
	const PLATE = picture(
		{ name: "number plate", tells: true },
		96,
		40,
		() =>
			box(0, 0, 96, 40, "#ffffff", 6) +
			box(4, 4, 88, 32, "#2f62c9", 4) +
			times(4, (i) => box(14 + i * 19, 12, 11, 16, "#ffffff", 3)),
	);
	/** Its lid hangs over it, and it snores. */
	const SLEEPY_LAMP = picture(
		"dim lamp",
		70,
		100,
		() =>
			box(8, 44, 48, 54, "#8b95a2", 16) +
			box(14, 50, 36, 42, "#6b5836", 12) +
			box(18, 66, 28, 22, "#a98a45", 9) +
			shape("M12 64V58Q14 46 32 46T52 58V64Q32 72 12 64z", "#c9d0d8") +
			line("M12 64Q32 72 52 64", "#4a5260", 5) +
			line("M30 14H48L30 36H49M54 2h11L54 16h12", "#ffffff", 9) +
			line("M30 14H48L30 36H49M54 2h11L54 16h12", "#2f62c9", 5),
	);
	/** The other one's shines, as it should. */
	const BRIGHT_LAMP = picture(
		{ name: "bright lamp", flies: true },
		64,
		92,
		() =>
			disc(34, 46, 22, "#fff3a8") +
			disc(34, 46, 14, "#ffffff") +
			line("M34 16V3M14 22L5 12M54 22L61 12M34 76V89M14 70L5 80M54 70L61 80", "#ffcf3a", 6),
	);
	/** It coughs when it starts. */
	const COUGH = picture({ name: "rattling bonnet", flies: true }, 110, 60, () =>
		line("M8 52L20 34M34 44L38 20M60 42V14M84 46L92 24M102 54L108 40", "#a8301f", 8),
	);
	// One path is stroked twice, 14 wide in dark and then 5 wide in green, which leaves 4.5 of
	// dark along each side. Both strokes need the same path. The plug is drawn last and covers
	// their end at 26, 232.
	const CABLE = picture(
		"charging cable",
		80,
		250,
		() =>
			line("M10 8Q84 30 66 130T26 232", "#39424e", 14) +
			line("M10 8Q84 30 66 130T26 232", "#5fd08a", 5) +
			box(10, 218, 30, 30, "#39424e", 7),
	);
	// The frame is 5 wide all round, so 110 leaves a screen of 100 by 46 for a text box of 96 by
	// 40, and 170 leaves 160 for one of 150. Width and colour go into the name to keep the two
	// boards apart.
	const display = (width: number, color: string) =>
		picture(
			`board ${width} ${color}`,
			width,
			56,
			() => box(0, 0, width, 56, color, 10) + box(5, 5, width - 10, 46, "#23303c", 7),
		);
	const BANNER = picture(
		"banner of the shop",
		460,
		60,
		() => box(0, 0, 460, 60, "#d8323c", 4) + box(0, 4, 460, 4, "#ffd45e") + box(0, 52, 460, 4, "#ffd45e"),
	);
	// Painted from back to front: frame, sky, snow, snowman, flakes. The snow runs from x 7 to 133
	// and down to 143, the edges of the sky, so it never spills onto the frame.
	const WINTER = picture("winter poster", 140, 150, () =>
		[
			box(0, 0, 140, 150, "#8a95a1", 6),
			box(7, 7, 126, 136, "#8fcdf0"),
			shape("M7 108Q70 84 133 110V143H7z", "#ffffff"),
			hang(icon("snowman", 84), 70, 78),
			disc(26, 30, 5, "#ffffff"),
			disc(108, 24, 6, "#ffffff"),
			disc(118, 62, 4, "#ffffff"),
		].join(""),
	);
	// Lies on the table as `baodan`, where a tap opens the card with the two prices; the same
	// drawing goes onto the list when that card is closed.
	const POLICY = picture(
		"policy",
		84,
		92,
		() =>
			box(4, 2, 76, 88, "#fffaf0", 5) +
			line("M16 40H68M16 54H68M16 68H50", "#b9a593", 5) +
			box(16, 12, 36, 14, "#d8323c", 4),
	);
	/** The telephone looks out of it. */
	const POCKET = picture(
		"pocket with a telephone",
		80,
		100,
		() =>
			hang(icon("mobile-phone", 70), 40, 36) +
			shape("M6 46H74V84Q72 98 58 98H22Q8 98 6 84z", "#2f4a78") +
			box(6, 46, 68, 9, "#5f82b8", 4),
	);
	// `bitten` is cut from this very table, so their measures belong together: 92 kept at the
	// left, 86 at the right from 204 on, and a gap of 112 between them make 290. The right piece
	// is shifted by -204 because a cut starts counting at its own corner. The crumbs, from 104 to
	// 189, fall into the gap.
	const DESK = table({ width: 290, height: 110 });
	/** Somebody has had a bite of it, and another one. */
	const bitten = picture("bitten table", 290, 110, () =>
		[
			cutTo(0, 0, 92, 110, markup(DESK)),
			cutTo(204, 0, 86, 110, at(-204, 0, markup(DESK))),
			disc(90, 8, 9, "#d99a5b") +
				disc(96, 20, 7, "#b9794a") +
				disc(206, 8, 9, "#d99a5b") +
				disc(199, 20, 7, "#b9794a"),
			times(6, (i) => disc(104 + i * 17, 102 - (i % 3) * 4, 5, "#d99a5b")),
		].join(""),
	);
	/** All have a face, and show what they think of each other. */
	const quarrels = (name: string, what: Picture, looks: number, y = 4) => {
		// `looks` is 1 or -1 and does two jobs: it moves the face 12 off the middle towards the
		// car's front, and it's passed on as the direction of the look.
		const face = (mood: Mood) => faced(what, mood, looks * 12, y, 9, looks, 0);
		// Both cars get the same set of moves, so either can be sent into any of them by name.
		// `idle` shows no picture of its own and keeps the cross face; the others bring their own
		// face along.
		return moving(name, face("cross"), {
			idle: breathe(),
			speak: hop({ shows: face("angry") }),
			gan_ga: shiver({ shows: face("shocked") }),
			wei_qu: shiver({ shows: face("tearful") }),
			"4041_12": shiver({ length: 1, shows: face("straining") }),
		});
	};
	// The rice car faces the viewer, so its face sits in the middle and no direction is passed.
	const rice = (mood: Mood) => faced(RICE, mood, 0, 0, 9);
	/** What is wrong with one of them, as its list shows it. */
	const fault = (look: IconName | Picture) => ({
		by: "tap" as const,
		worn: typeof look === "string" ? icon(look, 80) : look,
	});

	// Twelve entries combine `fault` with a hint, six for each car, which matches the title and
	// the 6 given to each `faultList`. `deng2` is a thirteenth use of `fault`, with the same bulb
	// as `deng1` but without hint or line. `fault` makes an icon of 80 from a name and passes a
	// finished picture on as it is. The telephone takes three gestures: `koudai` up, `shouji`
	// tapped, and `closeShouji`, which bears the fault.
	return {
		row: {
			configId: 4041,
			levelName: "油电大战",
			title: "油车电车吵起来了！\n点出双方的12个毛病",
			time: 170,
			tipType: "E",
		},
		card: { at: [0, -270], width: 740 },
		...itemScene(Level4041, {
			place: waitingHall({ only: [], plain: true }),
			// `bonnet` and `rear` are plain areas that widen small targets: through `onto`, a tap
			// on either counts like one on `chetou` or `chepigu`. They come before the drawn
			// parts, so the fuel cap, whose middle -296, -276 falls inside `rear` (x -357 to -267,
			// y -376 to -256), still lies in front and keeps its own fault. Pocket and telephone
			// are held by the saleswoman, so their places count from her and they go where she
			// goes. The rice car waits hidden at x -560, left of both cars.
			things: () => [
				higher(faultList("you_che", icon("fuel-pump", 60), "油车的毛病", -238, 6)),
				higher(faultList("dian_che", icon("high-voltage", 60), "电车的毛病", 238, 6)),
				higher(thing("zitu", WINTER).at(0, 420)),
				higher(
					thing("hengfu", BANNER)
						.at(-60, 240)
						.holding(words("刚买完？又降价啦！", 38, [430, 50], "#fff3d6")),
				),
				thing("zhuang", chargingPole()).at(318, -14).scaled(1.5),
				person(
					"xiao_shou",
					"woman",
					{ clothes: "suit", top: "navy" },
					{
						idle: posing({ handL: [40, 60], handR: [110, 150] }, { face: "worried" }),
						idle2: posing({ handL: [130, 190], handR: [40, 60] }, { face: "friendly" }),
						runs: run({ side: "right" }),
					},
				)
					.at(-10, -170)
					.scaled(0.9)
					.holding(
						thing("koudai", POCKET).at(42, 154),
						thing("shouji", icon("mobile-phone", 96)).at(-136, 226).hidden(),
					),
				quarrels("you_che", FUEL, 1).at(-184, -380).scaled(0.88),
				// All of its front shakes, and the smoke belongs to all of its back.
				area("bonnet", -102, -296, 110, 130),
				area("rear", -312, -316, 90, 120),
				thing("chepigu", SMOKE).at(-338, -316),
				thing("youxiang", CAP).at(-296, -276),
				thing("deng1", SLEEPY_LAMP).at(-36, -286),
				area("deng2", -350, -262, 50, 50),
				thing("chetou", COUGH).at(-66, -210),
				thing("chepai", PLATE).at(-64, -350),
				thing("zidong", display(110, "#ffcf4a"))
					.at(-190, -186)
					.holding(words("手动挡", 30, [96, 40], "#ffe27a")),
				quarrels("dian_che", ELECTRIC, -1).at(184, -380).scaled(0.88),
				thing("bright lamp", BRIGHT_LAMP).at(28, -302),
				thing("xian", CABLE).at(334, -166),
				thing("xuhang", display(170, "#8fe0b0"))
					.at(180, -186)
					.holding(words("续航500", 32, [150, 40], "#7dffb2")),
				moving("mi_che", rice("sad"), {
					idle: breathe(),
					speak: hop({ shows: rice("happy") }),
					"4041_15": shiver({ length: 1, shows: rice("stuffed") }),
					idle2: breathe({ shows: rice("content") }),
				})
					.at(-560, -190)
					.hidden(),
				twoLooks("zhuo_zi", DESK, bitten).at(0, -474),
				thing("baodan", POLICY).at(98, -400).scaled(0.86),
				higher(writtenCard("bao_dan", "closeBaodan", ["电车保费：9999", "油车保费：2222"])),
				higher(writtenCard("shou_ji", "closeShouji", ["充电排队：第58位", "大约：明早轮到"])),
			],
			speaker: "you_che",
			items: {
				xian: {
					...fault("electric-plug"),
					onto: ["xian", "zhuang"],
					hint: "点一下电车后面的绿电线",
					says: "出门还拖根尾巴！我加油只要三分钟！",
				},
				xuhang: {
					...fault("low-battery"),
					hint: "点一下电车头顶的“续航500”",
					says: "写着五百，跑起来二百五！",
				},
				hengfu: {
					...fault("money-with-wings"),
					hint: "点一下墙上的红横幅",
					says: "刚买完就降价，车主天天哭！",
				},
				baodan: { by: "tap" },
				closeBaodan: {
					...fault(POLICY),
					hint: "点开桌上那张纸，再点叉关上",
					says: "保费九千九？你是鸡蛋做的？",
				},
				koudai: { by: "up" },
				shouji: { by: "tap" },
				closeShouji: {
					...fault("mobile-phone"),
					hint: "销售口袋里的手机往上划，点开它，再点叉关上",
					says: "充个电排五十八号！你是去吃火锅？",
				},
				zitu: { ...fault("snowflake"), hint: "点一下墙上的雪人画", says: "一下雪，你就冬眠！" },
				youxiang: {
					...fault("fuel-pump"),
					hint: "点一下油车后面的圆盖子",
					says: [["dian_che", "一箱油四百块！你喝的是奶茶？"]],
				},
				deng1: {
					...fault("light-bulb"),
					hint: "点一下油车的车灯，叫醒它",
					says: [["dian_che", "这灯昏得，像没睡醒！"]],
				},
				deng2: { ...fault("light-bulb") },
				"bright lamp": { by: "tap" },
				chetou: {
					...fault("dashing-away"),
					onto: ["chetou", "bonnet"],
					hint: "点一下油车的车头，它在抖",
					says: [["dian_che", "一发动就咳嗽，多喝热水！"]],
				},
				chepai: {
					...fault(PLATE),
					hint: "点一下油车的蓝车牌",
					says: [["dian_che", "明天限号！你在家躺着，我出去玩！"]],
				},
				chepigu: {
					...fault(SMOKE),
					onto: ["chepigu", "rear"],
					hint: "点一下油车后面的黑烟，捏好鼻子",
					says: [["dian_che", "谁放的？！……全店都闻到了！"]],
				},
				zidong: {
					...fault("joystick"),
					hint: "点一下油车头顶的“手动挡”",
					says: [["dian_che", "我会自动驾驶，你只会自动熄火！"]],
				},
				fan: {
					look: "cooked-rice",
					at: [16, -402],
					hint: "桌上的米饭给新来的车",
					says: [["mi_che", "饭！我不喝油，不充电，我吃饭！"]],
				},
			},
			voices: { you_che: "man", dian_che: "woman", mi_che: "boy", xiao_shou: "woman" },
			lines: {
				1: ["you_che", "买我！加满油，跑一千里！"],
				2: ["dian_che", "买我！没有声音，也没有味道！"],
				15: ["you_che", "车不喝油，还能喝什么？"],
				16: ["dian_che", "车不充电，难道吃饭？"],
				18: ["mi_che", "桌子也脆！……饱了，能跑到月球。"],
				19: ["you_che", "我喝油的，不吃饭！"],
				23: ["xiao_shou", "那是我的午饭！吵完再吃。"],
				24: ["dian_che", "米饭插不进充电口！"],
				29: ["dian_che", "嫌我亮？我这叫有精神！"],
				21: ["you_che", "……饭，香不香？"],
				22: ["dian_che", "给我也来一碗！"],
				25: effect("fart", "4041_20"),
				26: effect("horn", "4041_21"),
				27: effect("burp", "4041_hungry"),
				28: effect("eat", "4041_19"),
			},
		}),
	};
});
