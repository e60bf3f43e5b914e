import { Level4236 } from "../../game/subLevelCode4/Level4236";
import { combined } from "../kit/combined";
import { dance, greet, handsOn, posing, shock, sleep } from "../kit/figures";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { leftOnFloor, pair } from "../kit/pair";
import { oldRoom } from "../kit/places";
import { at, box, disc, line, markup, oval, picture, shape, type Title } from "../kit/shapes";
import { CANDLELIGHT } from "../kit/shining";
import { effect } from "../kit/sounds";
import { bed, board, cord, door, lantern, longArm, rope } from "../kit/things";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { bubble } from "../scene/stage";
import { higher } from "../scene/tall";
import { thing } from "../scene/thing";

export default level(Level4236, () => {
	const LADY = { clothes: "gown", top: "purple", trim: "gold" } as const;

	/** A burning one lights the room up. */
	const candle = (title: Title, flame: string) =>
		picture(
			title,
			80,
			130,
			() => oval(40, 120, 38, 10, "#b8773f") + box(28, 56, 24, 62, "#e0463f", 5) + flame,
		);
	const flame = shape("M40 6Q62 34 40 54Q18 34 40 6z", "#ffb03b") + disc(40, 40, 8, "#fff3c0");
	const smoke = line("M40 52q-14 -12 0 -24t0 -24", "#9aa0ac", 6);

	const rice = (full: boolean) =>
		picture("rice bowl", 120, 90, () =>
			[
				full ? oval(60, 36, 46, 32, "#ffffff") : oval(60, 36, 50, 12, "#b8cfe0"),
				shape("M6 36H114Q110 82 78 86H42Q10 82 6 36z", "#4f8fd0"),
				full ? "" : box(84, -4, 6, 44, "#a8583a", 3) + disc(34, 35, 4, "#ffffff"),
			].join(""),
		);

	const bedstead = bed({ width: 330, height: 210, style: "old", blanket: "#e8798f" });
	const sleeper = picture(
		"somebody in bed",
		330,
		210,
		() =>
			markup(bedstead) +
			// The bear looks out up to its forehead, left of the lady who stands before the bed.
			[62, 112].map((x) => disc(x, 66, 17, "#a8683a") + disc(x, 66, 9, "#e8b48a")).join("") +
			disc(87, 94, 36, "#a8683a") +
			shape("M106 156V106Q120 46 200 56T312 110V156z", "#e8798f") +
			shape("M106 106Q120 46 200 56T312 110Q210 70 106 106z", "#f4a9b5"),
	);
	const perch = (asleep: boolean) =>
		picture(
			{ name: "parrot on its ring", flies: true },
			150,
			190,
			() =>
				`<ellipse cx="75" cy="120" rx="56" ry="62" fill="none" stroke="#b8773f" stroke-width="8"/>` +
				box(72, 0, 6, 60, "#b8773f") +
				at(24, 64, markup(icon("parrot", 112))) +
				(asleep ? at(92, 20, markup(icon("zzz", 56))) : ""),
		);
	/** It stands open, and the fair is already lit. */
	const open = picture("open window at night", 360, 400, () => {
		const sky = box(14, 14, 332, 372, "#31508f", 6) + disc(286, 84, 34, "#ffe9a8");
		const town = shape("M14 300L60 262L104 296L150 250L204 300L262 258L346 304V386H14z", "#22386b");
		const lit = [
			[44, 274],
			[92, 304],
			[150, 286],
			[210, 312],
			[262, 284],
			[318, 312],
		]
			.map(([x, y]) => box(x, y, 12, 16, "#ffd36b", 2))
			.join("");
		return box(0, 0, 360, 400, "#a5683c", 14) + box(8, 8, 344, 384, "#c98752", 10) + sky + town + lit;
	});
	const night = combined(
		open,
		[lantern(), -130, 120, 0.34],
		[lantern({ color: "#ffb03b" }), -92, 70, 0.26],
		[lantern({ color: "#ffb03b" }), 134, 10, 0.36],
	);
	/** She sits on it, one jump from the street. */
	const sill = picture(
		"sill before her",
		400,
		34,
		() => box(0, 0, 400, 34, "#a5683c", 8) + box(0, 0, 400, 16, "#d9a066", 8),
	);
	const pillow = picture(
		"pillow",
		150,
		100,
		() =>
			box(0, 4, 150, 92, "#5f8fd0", 36) +
			box(8, 8, 134, 80, "#8fbcf0", 32) +
			line("M30 66q44 14 90 0", "#c9e0fa", 6),
	);

	return {
		row: {
			configId: 4236,
			levelName: "溜去看灯会",
			title: "装成小姐在睡觉，再翻窗，最后锁门",
			time: 180,
			tipType: "E",
		},
		...spotScene(Level4236, {
			place: oldRoom({ only: [], wall: "#9fc4b4", time: "night" }),
			things: [
				improves(
					"chuang_hu",
					night,
					combined(night, [lantern(), 96, 96, 0.5], [rope({ height: 240 }), 136, -30, 1]),
				)
					.at(-180, 24)
					.scaled(1.08)
					.inSight(),
				thing("sill", sill).at(-180, 26),
				higher(thing("", cord()).at(84, 628), 150),
				higher(improves("qiang", perch(false), perch(true)).at(84, 352), 150),
				thing("", board({ width: 210 })).at(84, 196),
				improves("chuang_tou_gui", icon("books", 84), icon("alarm-clock", 84)).at(156, 202),
				improves(
					"men",
					door({ width: 190, height: 400 }),
					combined(door({ width: 190, height: 400 }), [icon("locked", 90), 42, -14]),
				).at(275, -130),
				improves(
					"deng",
					candle({ name: "burning candle", shines: CANDLELIGHT }, flame),
					candle("candle blown out", smoke),
				)
					.at(16, 202)
					.scaled(0.8),
				improves("fancai", rice(true), rice(false)).at(84, 202).scaled(0.6),
				improves("chuang", bedstead, sleeper).at(-186, -158).scaled(1.16),
				person(
					"nv1",
					"woman",
					{ ...LADY, pose: "sits", shadow: false },
					{
						// There, outside, it is!
						idle: posing({ handL: [76, 262], handR: [134, 88], lean: 6, head: 6 }, { face: "laughing" }),
						waves: greet(),
						caught: shock(),
					},
				)
					.at(-206, -96)
					.scaled(1.12),
				improves("di_ban", pair("hiking-boot"), leftOnFloor("thong-sandal")).at(-270, -262),
				thing("piao", combined(icon("ticket", 96), [icon("ticket", 96), 34, 22]))
					.at(262, -150)
					.scaled(1.2)
					.hidden(),
				person(
					"nv2",
					"girl",
					{ clothes: "tunic", top: "mint" },
					{
						// She won't let go of her hand.
						idle: handsOn(
							posing({ lean: -12, head: 4, legL: -24, legR: 8 }, { face: "straining", watches: "left" }),
							{ left: [-125, 183], right: [-93, 156] },
						),
						alone: shock(),
						proud: posing({ lean: 3, head: 6 }, { face: "happy", watches: "left" }),
						"4236_8": dance(),
						"4236_9": sleep(),
					},
					{ yi_fu2: LADY, zhen: { holds: pillow } },
				)
					.at(128, -266)
					.scaled(1.14),
				grabber(longArm("#f8c8a4", "smooth", "#7a4a21")),
			],
			tray: { columns: 5 },
			speaker: "nv1",
			spots: {
				1: {
					look: "teddy-bear",
					onto: ["chuang", "nv1"],
					hint: "床上得有个“人”",
					says: "小熊盖好被子，露一撮毛就行。",
				},
				2: {
					look: "wind-face",
					onto: ["deng", "nv1"],
					hint: "睡着的人不点灯",
					says: "呼——吹灭了。我真困，哈哈。",
				},
				3: {
					look: "chopsticks",
					onto: ["fancai", "nv1"],
					hint: "晚饭没动过，会有人来问",
					says: "饭吃光！不吃饱怎么逛灯会？",
				},
				4: {
					look: "thong-sandal",
					onto: ["di_ban", "chuang"],
					hint: "床边该摆的是拖鞋",
					says: "拖鞋摆整齐。平时我可不这样。",
				},
				// Whoever snores first, the parrot learns it.
				5: {
					look: "zzz",
					onto: ["qiang", "nv1", "nv2", "chuang"],
					hint: "教鹦鹉学一种睡觉的声音",
					says: "鹦鹉，学打呼噜！“呼——噜——”",
				},
				6: {
					look: "alarm-clock",
					onto: ["chuang_tou_gui", "chuang", "nv1"],
					hint: "床头放个睡觉的人才用的东西",
					says: "放个闹钟。爹会感动哭的。",
				},
				7: {
					look: laidOut(LADY),
					onto: "nv2",
					hint: "让丫鬟穿上小姐的衣服",
					says: "今晚你是小姐！……小姐走路不蹦。",
				},
				// Wherever it is laid, she can't resist it.
				8: {
					look: pillow,
					onto: ["nv2", "chuang", "nv1"],
					hint: "她还得会打瞌睡",
					says: "抱着枕头流口水，跟我一模一样！",
				},
				9: {
					look: "knot",
					onto: ["chuang_hu", "nv1"],
					hint: "屋里都像了，再放绳子",
					says: "绳子放好！外面糖葫芦在叫我！",
				},
				10: { look: "key", onto: "men", hint: "窗户好了，最后锁上门", says: "锁门！谁也别来“叫醒”我！" },
			},
			voices: { nv1: "woman", nv2: "girl", lao_ye: "oldMan" },
			bubbles: [bubble("lao_ye", 270, 250)],
			lines: {
				1: ["nv1", "今晚灯会！可爹让我早睡。"],
				2: ["nv2", "小姐，老爷半夜会来查房的！"],
				3: ["nv1", "那就让他看见，我睡得可香了！"],
				14: ["lao_ye", "（敲门）女儿！爹买了两张灯会的票！"],
				15: ["lao_ye", "咦？睡着的人，怎么在爬窗户？！"],
				16: ["lao_ye", "锁什么门？……屋里怎么有人在偷笑？"],
				17: effect("knock", "4236_knock"),
				18: effect("door", "4236_door"),
				19: ["nv2", "呼——噜——（我该醒吗？）"],
				20: ["nv1", "等等！这屋里哪像有人睡觉？"],
				21: ["nv1", "先别锁！我还在屋里，一笑就露馅！"],
				22: ["nv1", "屋里像极了！灯会，我来啦！"],
				23: ["nv1", "我有得穿！今晚谁当小姐？"],
				24: ["nv1", "不穿！摆着给爹看就行！"],
				25: ["nv1", "别插她头上！我饭还没吃光呢！"],
			},
		}),
	};
});
