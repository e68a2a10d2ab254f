import { resolve } from 'node:path';

import { chromium, type Page } from 'playwright-core';

import { createOperator } from '../../operator/createOperator';
import type { Operator } from '../../operator/operator';
import { serve } from '../../operator/server';
import { findChromium } from './chromium';

export type OpenApp = {
  page: Page;
  operator: Operator;
  /** Errors that the page threw or logged. */
  errors: string[];
  close(): Promise<void>;
};

/** The built app in a phone-sized page, with a server of its own behind it. */
export async function openApp({ webApp = 'dist/web', width = 375 } = {}): Promise<OpenApp> {
  const operator = createOperator();
  const server = await serve(operator, { port: 0, webApp: resolve(webApp) });
  const browser = await chromium
    .launch({
      executablePath: findChromium(),
      args: ['--disable-gpu', '--disable-quic', '--disable-background-networking', '--disable-sync'],
    })
    .catch(async (error: unknown) => {
      await server.close();
      throw error;
    });

  const close = async () => {
    await browser.close();
    await server.close();
  };
  try {
    const context = await browser.newContext({
      baseURL: server.address,
      viewport: { width, height: 812 },
      deviceScaleFactor: 2,
      hasTouch: true,
      locale: 'zh-CN',
      timezoneId: 'Asia/Shanghai',
    });
    const page = await context.newPage();
    page.setDefaultTimeout(20_000);
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    await page.goto('/');
    return { page, operator, errors, close };
  } catch (error) {
    await close();
    throw error;
  }
}
