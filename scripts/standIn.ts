/** The stand-in server alone, at the port and host that are named. */
import { createOperator } from '../operator/createOperator';
import { serve } from '../operator/server';

const [, , port, host] = process.argv;

void serve(createOperator(), { port: Number(port), host });
