import type { Picture } from "../../engine";
import { Level4224 } from "../../game/subLevelCode4/Level4224";
import { combined } from "../kit/combined";
import {
	breathe,
	cry,
	drink,
	hug,
	laugh,
	motion,
	phone,
	pull,
	push,
	shake,
	still,
	swing,
	work,
} from "../kit/figures";
import { fading } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { hang, line, picture, shape, times } from "../kit/shapes";
import { board, television, tub, windowFrame } from "../kit/things";
import { drinkingStraw } from "../kit/things/drinkingStraw";
import { glassOfWater } from "../kit/things/glassOfWater";
import { throughWindow } from "../kit/things/throughWindow";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person, stages } from "../scene/people";
import { laden } from "../scene/shelved";
import { nearer } from "../scene/tall";
import { area, group, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

export default level(Level4224, () => {
	/** How high the tears stand, from her chest down to the floor, which they leave dry at last. */
	const WAVES = times(9, (i) => `q30 ${-12 - (i % 3) * 3} 60 0t60 0`);
	const tears = (found: number) => {
		const high = 740 - found * 28;
		return picture(`tears ${found}`, 1020, high, () =>
			found === 10
				? ""
				: fading(
						[
							[0, "#6cc0f2", 0.5],
							[1, "#2467b8", 0.85],
						],
						(fill) => shape(`M0 16${WAVES}V${high}H0z`, fill),
					) + line(`M0 16${WAVES}`, "#e8f7ff", 5),
		);
	};
	const floating = (what: IconName, size: number): Picture => ({ ...icon(what, size), is: { flies: true } });
	/** His feet find no ground. */
	const floats = motion(1.6, { face: "alarmed" }, (share, _, length) => ({
		lean: 7 + 3 * swing(share, length, 1.6),
		handL: [112, 104 + 14 * swing(share, length, 0.8)],
		handR: [112, 104 - 14 * swing(share, length, 0.8)],
		legL: -22 + 14 * swing(share, length, 0.8),
		legR: 22 + 14 * swing(share, length, 0.8),
	}));
	/** Whoever has a use for something may dip it into the water himself, or catch the tears where they come from. */
	const FLOOD = ["nan_ren", "flood", "nv"];
	const frame = { width: 220, height: 240, time: "night" } as const;
	const drain = throughWindow(frame, [icon("water-wave", 70), -45, -5], [icon("tropical-fish", 64), 34, -8]);

	const washTub = tub({ width: 190, height: 110 });
	const small = picture("small tub", 92, 92, () => hang(washTub, 46, 50, 0.46));

	return {
		row: {
			configId: 4224,
			levelName: "大结局",
			title: "她哭成了河！快想办法，把眼泪弄走",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4224, {
			place: livingRoom({ only: [], wall: "#f3d9c4", time: "night" }),
			things: (acts) => [
				motto("上善若水", "old"),
				moving("chuang_hu", windowFrame(frame), { ...acts("chuang_hu"), idle2: still({ shows: drain }) }).at(
					-262,
					376,
				),
				laden(thing("", board({ width: 270 })).at(-20, 368), [
					thing(
						"tv",
						combined(television({ width: 210, height: 166, on: true }), [icon("broken-heart", 88), 0, 10]),
					).inSight(),
					0,
				]),
				// He has none in the water.
				group("shadow", shadowUnder(-34, -262, 190)).hidden(),
				nearer(
					draggable(
						person(
							"nan_ren",
							"man",
							{ clothes: "shirt", top: "green", wears: icon("ring-buoy", 216), shadow: false },
							{ ...acts("nan_ren"), idle: floats, "4224_12": hug({ side: "right", face: "sobbing" }) },
						),
						"nan",
					)
						.at(-176, -127)
						.scaled(1.05),
					1.04,
				),
				nearer(
					person(
						"nv",
						"woman-curly-hair",
						{ clothes: "tunic", top: "rosy" },
						{
							...acts("nv"),
							idle: cry({ face: "sobbing" }),
							eased: cry({ face: "sobbing" }),
							"4224_12": breathe({ face: "loving" }),
						},
					)
						.at(214, -258)
						.scaled(1.12),
					1.06,
				),
				group(
					"afloat",
					thing("paper", floating("roll-of-paper", 84)).at(-314, 16).turned(14),
					thing("duck", floating("duck", 100)).at(-8, 35).turned(-6),
				),
				stages("shui", 10, tears).at(0, -715),
				area("flood", 0, -135, 750, 270),
			],
			tray: { columns: 5 },
			speaker: "nan_ren",
			items: {
				xiguan: {
					onto: FLOOD,
					look: drinkingStraw,
					plays: drink,
					hint: "吸管给男人，喝掉一点",
					says: "我喝……咕噜咕噜……",
				},
				shuiqiang: {
					onto: FLOOD,
					look: "water-pistol",
					plays: work,
					hint: "水枪给男人，吸满水",
					says: "吸满，往窗外滋！楼下说谢谢，正好浇花。",
				},
				haimian: {
					onto: FLOOD,
					look: "sponge",
					plays: push(),
					hint: "海绵给男人，它最能喝",
					says: "海绵一块，喝了我一个月的水费！",
				},
				chuanghu: {
					by: "tap",
					onto: "chuang_hu",
					plays: shake({ shows: drain }),
					hint: "点一下窗户，水也想出去",
					says: "水从窗缝挤出去了！……咦，哪来的鱼？",
				},
				wazi: {
					onto: FLOOD,
					look: "socks",
					plays: pull(),
					hint: "袜子给男人，也能吸水",
					says: "袜子也上！正好三天没洗。",
				},
				shouji: {
					look: "mobile-phone",
					plays: phone(),
					hint: "手机给男人，打听打听",
					says: "喂，水利局吗？……洪水，咸的。",
				},
				peng: {
					onto: FLOOD,
					look: small,
					lands: { at: [0, -222], size: 150, look: washTub },
					plays: push,
					hint: "木盆给男人，接住眼泪",
					says: "用盆接！今晚泡个盐水脚。",
				},
				qiqiu: {
					onto: FLOOD,
					look: "balloon",
					lands: { at: [322, -205], size: 120, turned: 160 },
					plays: laugh(),
					hint: "气球给男人，灌满水",
					says: "灌气球！泼水节提前了！",
				},
				beizi: {
					look: glassOfWater,
					onto: FLOOD,
					plays: drink({ face: "sobbing" }),
					hint: "先把吸管给男人，再把水杯给女人",
					says: [["nv", "咕咚……好咸！原来是我的，收回！"]],
				},
				tv: { by: "tap" },
				paper: { by: "tap" },
				duck: { by: "tap" },
				nan: {
					onto: "nv",
					plays: hug({ thing: null }),
					hint: "别的都用完了，把男人拖到女人身边",
					says: "不哭了，还有第二季呢。",
				},
			},
			voices: { nan_ren: "man", nv: "woman", duck: "animal" },
			lines: {
				1: ["nv", "他们……他们……没有在一起！哇——"],
				2: ["nan_ren", "别哭了！纸巾都漂走了！"],
				4: ["nan_ren", "……有点咸。"],
				10: ["nan_ren", "他们也在看大结局，也在哭。"],
				14: ["nan_ren", "什么都用上了，她还在哭……"],
				24: ["nan_ren", "……就剩我没用上了？"],
				19: ["nan_ren", "纸巾全湿透了！……她要的也不是纸。"],
				20: ["duck", "嘎！水正好，别弄走！"],
				25: ["duck", "嘎？！水呢？"],
				21: ["nv", "别关！……还有片尾曲……哇——"],
				22: ["nv", "呜……别管我，先管水……哇——"],
				23: ["nv", "呜……我说不出话……你打……哇——"],
				18: ["nan_ren", "先弄走水！\n我不会游泳！"],
				17: ["nan_ren", "等等！我先用吸管尝一口！"],
				16: ["nv", "真的？！……那你为什么也哭了？"],
			},
		}),
	};
});
