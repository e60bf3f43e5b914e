import { Level5006 } from "../../game/subLevelCode5/Level5006";
import { brim } from "../kit/brim";
import { cheer, creature, pictureOf, rage, shake, shock, sleep } from "../kit/figures";
import { icon } from "../kit/icons";
import { garden } from "../kit/places";
import { cutTo, hang, line, oval, picture, shape } from "../kit/shapes";
import { bush, cloud, curledCat } from "../kit/things";
import { dialogue, level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, inDepth, onHooks } from "../scene/crowd";
import { put } from "../scene/findScene";
import { animal } from "../scene/people";
import { bubble } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";

export default level(Level5006, () => {
	const standing = { shows: icon("cat", 160) };

	const cat = taps(
		animal(
			"pg",
			curledCat(),
			{},
			{ idle: sleep, stirs: shake, furious: rage(standing), awake: shock(standing) },
		)
			.size(220, 128)
			.at(24, -378)
			.scaled(2.15),
		Level5006,
		"pgClick",
		"",
		{ loses: true },
	);

	/** It hangs on its twig. */
	const peach = picture(
		"peach on its twig",
		60,
		74,
		() =>
			line("M30 30Q34 12 50 2", "#7d5638", 5) +
			oval(18, 14, 14, 6, "#5fa04a") +
			hang(icon("peach", 60), 30, 44),
	);
	/** Whoever sits in a tree has leaves before him. */
	const twig = picture(
		"twig before him",
		110,
		40,
		() =>
			line("M2 24Q54 34 108 14", "#7d5638", 8) +
			[14, 38, 64, 92].map((x, i) => oval(x, i % 2 ? 12 : 28, 17, 8, i % 2 ? "#6cb054" : "#4f9440")).join(""),
	);
	const toyPanda = pictureOf("toy panda", creature("panda", { size: 200, shadow: false }), 230, 250);

	/** A bed of leaves, in which whoever has no body to show can hide. */
	const leaves = picture("leaves of a flower bed", 240, 80, () =>
		[12, 44, 76, 108, 140, 172, 204]
			.map((x, i) => {
				const high = i % 2 ? 10 : 24;
				return (
					shape(
						`M${x + 12} 80Q${x - 14} ${high + 30} ${x + 6} ${high}Q${x + 38} ${high + 26} ${x + 12} 80z`,
						i % 2 ? "#4f9440" : "#6cb054",
					) +
					line(`M${x + 11} 74Q${x + 4} ${high + 40} ${x + 7} ${high + 14}`, i % 2 ? "#3b7631" : "#4f9440", 3)
				);
			})
			.join(""),
	);
	/** Up to its belly in the pond: the water goes round it. */
	const sunk = picture(
		{ name: "ox in the pond", flat: true },
		110,
		86,
		() =>
			cutTo(0, 0, 110, 74, hang(icon("ox", 110), 55, 55)) +
			shape("M16 72Q30 66 60 66T110 72Q106 83 66 83T16 72z", "#7fcbe0") +
			line("M22 74Q34 82 66 82T106 74", "#e3f6ff", 2.5),
	);

	/** Where those who were found stand: on both sides of the cat, with room for what it says. */
	const PLACES = [-290, -368, -448].flatMap((y) => [-312, -218, 250, 326].map((x) => [x, y]));

	/** All who have been found, in the order in which they came in; the cat is the last one. */
	const zodiac = group(
		"zodiac",
		(
			[
				"mouse",
				"ox",
				"tiger",
				"rabbit",
				"dragon",
				"snake",
				"horse",
				"ewe",
				"monkey",
				"rooster",
				"dog",
				"pig",
			] as const
		).map((one, i) => {
			const size = [84, 124, 118, 96, 124, 104, 108, 96, 96, 92, 96, 96][i];
			return beast(one, PLACES[i][0], PLACES[i][1], size, cheer({ length: 0.8 + (i % 4) * 0.1 }));
		}),
	).hidden();

	return {
		row: {
			configId: 5006,
			levelName: "十二生肖",
			title: "12生肖躲猫猫：\n全找出来，别碰醒猫！",
			time: 120,
			tipType: "E",
		},
		card: { at: [30, -160], width: 640 },
		...clickScene(Level5006, {
			place: garden(),
			things: [
				under(
					put(cloud({ width: 220, height: 120 }), -206, 416, 230),
					sought("龙", "dragon", -206, 424, 136),
					put("folding-hand-fan", -326, 6, 100),
				),
				sought("鸡", "rooster", 0, 452, 110),
				[
					[-334, 280, 44, 12],
					[-284, 266, 40, -10],
					[-352, 210, 42, -8],
				].map(([x, y, size, turn]) => put(peach, x, y, size, turn)),
				sought("猴", "monkey-face", -276, 150, 150),
				put(twig, -276, 90, 200),
				onHooks(-172, 172, 192, 92, "red-paper-lantern", sought("蛇", "snake"), "red-paper-lantern"),
				// They lean against each other, the largest one behind.
				put(toyPanda, 152, 30, 110),
				put("teddy-bear", -40, 38, 150),
				sought("虎", "tiger", 56, 24, 150),
				[sought("兔", "rabbit-face", -136, 76, 92), put("top-hat", -132, 22, 130)],
				[sought("马", "horse-face", 276, -8, 170), put(bush({ width: 220, height: 130 }), 316, -104, 230)],
				sought("牛", sunk, -284, -176, 170),
				zodiac,
				inDepth(
					[sought("狗", "dog-face", 322, -150, 104), thing("paper", icon("newspaper", 120)).at(322, -206)],
					[
						thing("yarn", icon("yarn", 90)).at(272, -292),
						sought("羊", "ewe", 320, -280, 100),
						thing("basket", brim(icon("basket", 150), "#5fb4dc")).at(306, -314),
					],
					cat,
				),
				// It has almost got past.
				sought("鼠", "mouse", 122, -88, 150),
				put("hibiscus", -344, -318, 96),
				put("cherry-blossom", -206, -336, 80),
				sought("猪", "pig-face", -282, -318, 116),
				put(leaves, -280, -362, 230),
			],
			tells: {
				鼠: ["点猫背上的灰老鼠", "嘘！当年比赛，是我忘了叫它起床。"],
				牛: ["点荷塘里泡澡的牛", "我只是下来洗个脚，怎么就沉了？"],
				虎: ["点玩具熊旁边的小老虎", "别捏！论辈分，它得叫我大猫。"],
				兔: ["点高帽子后面的兔子", "大变活兔！……咦，怎么变漏了？"],
				龙: ["扇子拖到左上角的云上，再点龙", "腾云驾雾，云没了！"],
				蛇: ["点两个灯笼中间的绿蛇", "我是流苏。真的。不信我晃给你看。"],
				马: ["点右边树后面的马", "马上就躲好……来不及了。"],
				羊: ["点右下角篮子里的羊", "我是毛线！咩……线。"],
				猴: ["点桃树上的猴子", "光顾着吃桃子，忘了躲！"],
				鸡: ["点亭子尖上的公鸡", "喔喔……唔！差点把它叫醒。"],
				狗: ["点右边报纸后面的狗", "汪！我是来帮它抓你们的……不是吗？"],
				猪: ["点左下角花丛里的猪", "人家明明是一朵花。"],
			},
			speech: dialogue(
				{ pg: "animal" },
				["pg", "呼噜……生肖比赛，记得叫我……"],
				["pg", "喵？谁动我胡子？"],
				["pg", "再碰一下，我可真醒了……呼噜。"],
				["pg", "什么？！比赛早就结束了？！都给我出来！"],
				["pg", "那……还缺第十三名吗？"],
			),
			bubbles: [bubble("pg", -96, -176)],
		}),
	};
});
