import type { Picture } from "../../engine";
import { Level4040 } from "../../game/subLevelCode4/Level4040";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import { breathe, handsOn, hop, posing, rage, shiver, sleep, sulk } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, cutTo, disc, line, markup, picture, shape } from "../kit/shapes";
import { cupboard, door, sofa } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { faultList } from "../scene/faultList";
import { itemScene } from "../scene/itemScene";
import { paperMotto } from "../scene/motto";
import { person } from "../scene/people";
import { twoLooks, view } from "../scene/stage";
import { higher } from "../scene/tall";
import { thing } from "../scene/thing";
import { writtenCard } from "../scene/writtenCard";

type Place = readonly [number, number] | undefined;

export default level(Level4040, () => {
	/** Both of them, but he stands in front. */
	const photo = picture(
		{ name: "photo of both", tells: true },
		100,
		100,
		() =>
			box(0, 6, 100, 88, "#b8773f", 8) +
			box(9, 15, 82, 70, "#fff3d6", 3) +
			cutTo(
				9,
				15,
				82,
				70,
				at(-38, 22, markup(icon("cat-face", 84))) + at(12, 4, markup(icon("dog-face", 84))),
			),
	);
	/** It was black before she slept on it. */
	const sweater = picture(
		"hairy sweater",
		100,
		100,
		() =>
			shape("M30 12H70L98 36L84 58L76 52V92H24V52L16 58L2 36z", "#343a4a") +
			shape("M38 12Q50 26 62 12z", "#f6e7d2") +
			line(
				"M32 34l8 7M60 32l9 -5M40 56l-8 8M58 52l9 6M46 74l9 -4M66 76l6 8M30 82l7 -5M14 38l8 4M80 40l8 -6",
				"#f7a94b",
				4,
			),
	);
	const hairball = picture(
		"hairball in a bowl",
		100,
		100,
		() =>
			line(
				"M24 40l-12 -5M27 27l-10 -9M39 17l-4 -12M50 15l1 -13M61 17l6 -11M73 26l11 -8M77 39l12 -3M30 22l-4 -11M69 21l8 -10",
				"#9c7c5c",
				4,
			) +
			disc(50, 42, 28, "#b2926f") +
			line(
				"M26 36q24 -22 48 4M28 50q22 14 44 -4M34 26q20 26 8 42M62 20q-14 22 4 40M30 44q10 -24 36 -18",
				"#8a6b4e",
				3,
			) +
			shape("M8 52H92Q90 92 62 92H38Q10 92 8 52z", "#5b9de0") +
			box(4, 48, 92, 12, "#8ec2f2", 6),
	);

	/** He comes in from the garden as he is. */
	const MUDDY = toned(icon("paw-prints", 100), "#8a5a30", 0.72);

	/** Her favourite one. */
	const FISH_TIN = combined(
		icon("canned-food", 100),
		[picture({ name: "label", flat: true }, 60, 44, () => box(0, 0, 60, 44, "#fff6e3", 8)), 0, -4],
		[icon("fish", 46), 0, -4],
	);

	/** This half is hers, that one is his. */
	const border = picture("line across the floor", 70, 330, () =>
		[0, 70, 150, 240]
			.map((y, i) => {
				const [near, far] = [9 + (y + 46 + i * 8) / 14, 9 + y / 14];
				return shape(`M${35 - far} ${y}h${2 * far}L${35 + near} ${y + 46 + i * 8}h${-2 * near}z`, "#fff8e8");
			})
			.join(""),
	);

	const SOCK =
		shape("M6 18Q0 34 8 50Q30 66 56 50Q110 40 170 50V18Q100 28 52 14Q24 2 6 18z", "#e5484d") +
		shape("M6 18Q0 34 8 50Q22 60 36 56Q24 34 34 10Q16 8 6 18z", "#ffd25e") +
		line("M70 18V48M94 21V45M118 22V45", "#fff3dc", 9) +
		line("M160 20V48", "#ffd25e", 16);
	const sock = picture("one sock", 100, 100, () => at(10, 66, SOCK, 0.6, -40));
	/** Each of them has an end of it. */
	const STRETCHED = byHandle(
		picture("sock pulled long", 176, 150, () => at(158, 75, at(-158, -34, SOCK), 1, -17)),
		0.4,
		0,
	);
	/** It goes onto the list, or to the culprit himself. */
	const proof =
		(culprit: string, other: string) =>
		(look: IconName | Picture, at: Place, hint: string, text: string) => ({
			look,
			onto: [`${culprit}List`, culprit],
			...(at ? { at } : {}),
			hint,
			says: [[other, text] as const],
		});
	const [dogs, cats] = [proof("boy", "girl"), proof("girl", "boy")];

	return {
		row: {
			configId: 4040,
			levelName: "猫狗吵架清单",
			title: "猫和狗住一起，吵翻了！\n罪证贴到谁的名单上？",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4040, {
			place: livingRoom({ only: [], wall: "#a9d3c4" }),
			things: () => [
				paperMotto("猫狗一家亲"),
				higher(faultList("girl", icon("cat-face", 58), "猫的罪证", -238, 8), 90),
				higher(faultList("boy", icon("dog-face", 58), "狗的罪证", 238, 8), 90),
				twoLooks("men", door({ width: 150, height: 290 }), door({ width: 150, height: 290, open: true }))
					.at(0, 15)
					.inSight(),
				twoLooks(
					"chou_ti",
					cupboard({ width: 150, height: 150, drawers: true }),
					cupboard({ width: 150, height: 150, drawers: true, open: true }),
				).at(312, -70),
				thing("", sofa({ width: 330, height: 190 })).at(-262, -42),
				thing("kan", icon("mobile-phone", 70)).at(-316, 50).turned(-90),
				thing("", border).at(0, -290),
				person(
					"girl",
					"girl",
					{ animal: "cat-face" },
					{
						idle: handsOn(
							posing(
								{ lean: 12, head: -6, legL: -14, legR: 18, crouch: 8 },
								{ face: "angry", watches: "right" },
							),
							{ left: [-84, -176], right: [-62, -160] },
						),
						speak: hop(),
						"4040_shy": shiver(),
						"4040_19": sleep(),
						"4040_26": sulk(),
					},
				)
					.at(-146, -312)
					.scaled(0.96),
				person(
					"boy",
					"boy",
					{ animal: "dog-face" },
					{
						idle: handsOn(
							posing(
								{ lean: -12, head: 6, legL: -18, legR: 14, crouch: 8 },
								{ face: "angry", watches: "left" },
							),
							{ left: [62, -160], right: [88, -176] },
						),
						speak: hop(),
						"4040_shy": shiver(),
						"4040_19": sleep(),
						"4040_20": breathe({ face: "tired" }),
						"4040_25": rage(),
					},
					{ wa_zi: { holds: STRETCHED, holdsIn: "left" } },
				)
					.at(148, -312)
					.scaled(0.96),
				view("lu_xiang", "shan", combined(icon("night-with-stars", 240), [icon("cat", 130), 0, -40]), "删掉"),
				thing("kan_zhang", icon("ledger", 92)).at(312, -70),
				writtenCard("zhang", "he_shang", ["借鱼：一条", "利息：两条", "还：做梦"], { paper: "#f5d9a8" }),
			],
			tray: { columns: 5, cell: 92 },
			items: {
				wa_zi: {
					...dogs(sock, undefined, "谁身上还粘着？", "我的袜子！虽然我不穿，但那是我的！"),
					onto: "boyList",
				},
				chuang_dan: dogs(MUDDY, [-318, -44], "沙发上的大脚印", "泥脚印，四十二码！我穿三码！"),
				men: { by: "tap" },
				wc_matong: dogs("toilet", [0, -30], "卫生间门后，谁拿它当水杯？", "喝马桶水！还说是山泉！"),
				you_xi_ji: dogs("softball", undefined, "捡回来，再扔；再捡回来", "扔出去一百次，捡回来一百零一次！"),
				re_shui: dogs("bone", undefined, "埋来埋去的", "他把骨头埋进我的猫砂！那是我的厕所！"),
				chou_zhao: dogs(photo, undefined, "合照里少了谁？", "合照里我只剩一只耳朵！"),
				kou_hong: dogs("thong-sandal", undefined, "永远只剩一只", "拖鞋又剩一只！主人现在单脚跳！"),
				fu_hao: dogs("bell", undefined, "一响，谁就叫半小时？", "门铃响一下，他能汇报半小时！"),
				kuai_di: cats("package", [-16, -266], "谁不爱礼物，只爱盒子？", "快递归她，纸箱也归她，人归我收拾！"),
				hua_zhuang_pin: cats(
					"glass-of-milk",
					undefined,
					"放在桌边就会掉",
					"杯子一个一个推下去，还看着我推！",
				),
				yi_fu: cats(sweater, undefined, "黑衣服怎么变毛衣了？", "穿上它，主人比我还毛！"),
				tou_fa: cats(hairball, undefined, "咳、咳、咳……一团", "毛球吐我碗里！我以为是肉丸！"),
				ling_shi: cats(FISH_TIN, undefined, "罐头一响，谁最快？", "我的零食是她的，她的零食还是她的！"),
				kan: { by: "tap" },
				shan: { by: "tap" },
				shouji_nv: cats(
					"mobile-phone",
					[-316, 56],
					"沙发上的手机里，有凌晨四点的录像",
					"她半夜四点跑酷！录像删了，我耳朵还记得！",
				),
				chou_ti: { by: "down" },
				kan_zhang: { by: "tap" },
				he_shang: { by: "tap" },
				zhang_ben: cats(
					"ledger",
					[312, -70],
					"抽屉往下拉，有本账，先翻开看看",
					"账本写着：欠猫一条鱼，利息两条！",
				),
				shouji_nan: cats(
					"keyboard",
					[312, 22],
					"主人一打字，谁就躺上去？",
					"主人写报告，她替写了三页“咪咪咪”！",
				),
			},
			voices: { girl: "girl", boy: "boy" },
			lines: {
				1: ["girl", "我受够你了！我要列名单！"],
				2: ["boy", "我也列！……你会写字吗？"],
				19: ["girl", "八条对八条……吵累了。"],
				20: ["boy", "那……一起睡个午觉，醒了再吵？"],
				23: ["boy", "别乱贴！这个不是我干的！"],
				24: ["girl", "喵？这个可不是我干的！"],
				25: ["boy", "谁？！谁在门口？！汪！汪汪！"],
				26: ["girl", "……第九条。"],
				22: ["boy", "每一笔都按了爪印！这下有证据了！"],
				21: ["girl", "录像删了！现在没证据……手机还在？！"],
			},
		}),
	};
});
